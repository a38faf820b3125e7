import { arrowLeft, arrowRight } from '@/design_system/icons';
import { isRTLEnabled } from '@/design_system/theme/isRTLEnabled';

/** The way back in reading direction. A change of direction restarts the app. */
export const rtlArrowLeftIcon = isRTLEnabled() ? arrowRight : arrowLeft;
