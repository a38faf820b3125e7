import { chevronLeft, chevronRight } from '@/design_system/icons';
import { isRTLEnabled } from '@/design_system/theme/isRTLEnabled';

/** Points back in reading direction. A change of direction restarts the app. */
export const rtlChevronLeftIcon = isRTLEnabled() ? chevronRight : chevronLeft;
