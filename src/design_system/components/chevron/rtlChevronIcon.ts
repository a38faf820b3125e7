import { chevronLeft, chevronRight } from '@/design_system/icons';
import { isRTLEnabled } from '@/design_system/theme/isRTLEnabled';

/** Points forward in reading direction. A change of direction restarts the app. */
export const rtlChevronIcon = isRTLEnabled() ? chevronLeft : chevronRight;
