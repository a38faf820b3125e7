import { useIsFocused } from '@react-navigation/native';
import { memo, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useThemeInForce } from '@/core/theme/useThemeInForce';
import { useTheme } from '@/design_system/theme';
import { ThemeEnum } from '@/platform/backend-client';
import { Circle, Defs, G, Path, RadialGradient, Stop, Svg } from '@/platform/drawing';

import { BatteryCells } from './BatteryCells';
import { ChargingTitle } from './ChargingTitle';
import { above, beneath, body, lightBody, shine, type Shape } from './drawing';

const WIDTH = 370;
const HEIGHT = 218;

interface ChargingCarProps {
  hasSessionEndedSuccessfully: boolean;
  hasRunningSession: boolean;
  /** Not every car tells it. */
  chargePercentage?: number | null;
}

/** An electric car that one can look into, with the charge in the battery on its floor. */
export const ChargingCar = ({
  hasSessionEndedSuccessfully,
  hasRunningSession,
  chargePercentage,
}: ChargingCarProps) => {
  const isFocused = useIsFocused();
  const charge = chargePercentage != null && chargePercentage >= 0 ? chargePercentage : undefined;
  const isLight = useThemeInForce() === ThemeEnum.LIGHT;
  return (
    <View style={styles.box}>
      <Layer>
        <CarShadow isLight={isLight} />
        <Shapes shapes={beneath} />
      </Layer>
      {isFocused && !hasSessionEndedSuccessfully && (
        <Layer>
          <BatteryCells {...{ hasRunningSession, charge }} />
        </Layer>
      )}
      <Layer>
        <Shapes shapes={above} />
        <G opacity={0.15}>
          <Shapes shapes={body} />
          {isLight && <Shapes shapes={lightBody} />}
        </G>
        <Shapes shapes={shine} />
      </Layer>
      <ChargingTitle {...{ hasSessionEndedSuccessfully, charge }} />
    </View>
  );
};

/**
 * Phones draw a drawing anew as a whole: the cells have one of their own, so that a blink costs little.
 * It is as wide as the screen, whose edge the cable comes from; the car grows no wider than its box.
 */
const Layer = ({ children }: { children: ReactNode }) => {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.layer}>
      <Svg aria-hidden width={width} height={HEIGHT} viewBox="26 -1 390 230" fill="none">
        {children}
      </Svg>
    </View>
  );
};

/** How dense it is on the way from its middle to its edge. */
const DENSITY = [
  [0, 0.42],
  [0.5, 0.36],
  [0.72, 0.2],
  [0.88, 0.06],
  [1, 0],
] as const;

/** By day the car casts a shadow, by night it glows. */
const CarShadow = ({ isLight }: { isLight: boolean }) => {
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

/** Parts of the drawing that never change: they are drawn once. */
const Shapes = memo(function Shapes({ shapes }: { shapes: Shape[] }) {
  return shapes.map((shape, index) => <Path key={index} {...shape} />);
});

const styles = StyleSheet.create({
  box: { alignSelf: 'center', width: WIDTH, height: HEIGHT },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center' },
});
