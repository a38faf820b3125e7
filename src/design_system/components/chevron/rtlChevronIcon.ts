import { chevronLeft } from '@/design_system/icons/chevronLeft';
import { chevronRight } from '@/design_system/icons/chevronRight';
import { isRTLEnabled } from '@/design_system/theme/isRTLEnabled';

/** Points forward in reading direction. A change of direction restarts the app. */
export const rtlChevronIcon = isRTLEnabled() ? chevronLeft : chevronRight;
