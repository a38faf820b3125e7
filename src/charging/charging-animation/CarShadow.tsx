import { useTheme } from '@/design_system/theme';
import { Circle, Defs, RadialGradient, Stop } from '@/platform/drawing';

/** How dense it is on the way from its middle to its edge. */
const DENSITY = [
  [0, 0.42],
  [0.5, 0.36],
  [0.72, 0.2],
  [0.88, 0.06],
  [1, 0],
] as const;

/** By day the car casts a shadow, by night it glows. */
export const CarShadow = ({ isLight }: { isLight: boolean }) => {
  const { theme } = useTheme();
  const color = isLight ? '#001230' : theme.colorPrimary;
  return (
    <>
      <Defs>
        <RadialGradient id="car-shadow">
          {DENSITY.map(([offset, opacity]) => (
            <Stop key={offset} offset={offset} stopColor={color} stopOpacity={opacity} />
          ))}
        </RadialGradient>
      </Defs>
      {/* A round patch on the ground, seen from where one sees the car. */}
      <Circle r={100} fill="url(#car-shadow)" transform="matrix(1.64 -0.41 0.4 0.5 240 163)" />
    </>
  );
};
