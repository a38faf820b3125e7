import { anglesLeft } from '@/design_system/icons/anglesLeft';
import { anglesRight } from '@/design_system/icons/anglesRight';
import { isRTLEnabled } from '@/design_system/theme/isRTLEnabled';

/** Points far forward in reading direction. A change of direction restarts the app. */
export const rtlAnglesRightIcon = isRTLEnabled() ? anglesLeft : anglesRight;
