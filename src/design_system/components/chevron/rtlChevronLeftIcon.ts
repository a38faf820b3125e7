import { chevronLeft } from '@/design_system/icons/chevronLeft';
import { chevronRight } from '@/design_system/icons/chevronRight';
import { isRTLEnabled } from '@/design_system/theme/isRTLEnabled';

/** Points back in reading direction. A change of direction restarts the app. */
export const rtlChevronLeftIcon = isRTLEnabled() ? chevronRight : chevronLeft;
