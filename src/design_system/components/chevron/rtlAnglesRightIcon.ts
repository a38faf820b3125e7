import { anglesLeft, anglesRight } from '@/design_system/icons';
import { isRTLEnabled } from '@/design_system/theme/isRTLEnabled';

/** Points far forward in reading direction. A change of direction restarts the app. */
export const rtlAnglesRightIcon = isRTLEnabled() ? anglesLeft : anglesRight;
