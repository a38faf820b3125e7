import { Defs, LinearGradient, Path, Stop, Svg, type SvgProps } from '@/platform/drawing';

/** The demo operator's mark: a bolt between two half rings, above the level of a battery. */
const Logo = (properties: SvgProps) => (
  <Svg width={190} height={177} viewBox="0 0 190 177" fill="none" {...properties}>
    <Defs>
      <LinearGradient id="bolt" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor="#00E0A0" />
        <Stop offset="0.5" stopColor="#00B377" />
        <Stop offset="1" stopColor="#00794A" />
      </LinearGradient>
    </Defs>
    <Path d="M104 8 58 74h28l-10 50 50-70H97z" fill="url(#bolt)" />
  </Svg>
);

export default Logo;
