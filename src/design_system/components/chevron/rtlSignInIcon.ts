import { signInLeft, signInRight } from '@/design_system/icons';
import { isRTLEnabled } from '@/design_system/theme/isRTLEnabled';

/** Leads in, in reading direction. A change of direction restarts the app. */
export const rtlSignInIcon = isRTLEnabled() ? signInLeft : signInRight;
