import { useTheme } from '@/design_system/theme';
import { Path } from '@/platform/drawing';

import { shadow } from './drawing';

/** By day the car casts a shadow, by night it glows. */
export const CarShadow = ({ isLight }: { isLight: boolean }) => {
  const { theme } = useTheme();
  const fill = isLight ? '#001230' : theme.colorPrimary;
  return shadow.map((d) => <Path key={d} d={d} fill={fill} opacity={0.04} />);
};
