import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { selectUserTheme } from '@/core/settings/settingsSlice';
import { useAppSelector } from '@/core/store';
import { ThemeEnum } from '@/platform/backend-client';
import { G, Svg } from '@/platform/drawing';

import { BatteryCells } from './BatteryCells';
import { CarShadow } from './CarShadow';
import { ChargingTitle } from './ChargingTitle';
import { above, beneath, body, lightBody, shine } from './drawing';
import type { ChargePercentage } from './hasCharge';
import { Shapes } from './Shapes';

const WIDTH = 370;
const HEIGHT = 218;

interface ChargingCarProps {
  hasSessionEndedSuccessfully: boolean;
  hasRunningSession: boolean;
  chargePercentage: ChargePercentage;
}

/** An electric car that one can look into, with the charge in the battery on its floor. */
export const ChargingCar = ({
  hasSessionEndedSuccessfully,
  hasRunningSession,
  chargePercentage,
}: ChargingCarProps) => {
  const isFocused = useIsFocused();
  const isLight = useAppSelector(selectUserTheme) === ThemeEnum.LIGHT;
  return (
    <View style={styles.box}>
      <Layer>
        <CarShadow isLight={isLight} />
        <Shapes shapes={beneath} />
      </Layer>
      {isFocused && !hasSessionEndedSuccessfully && (
        <Layer>
          <BatteryCells {...{ hasRunningSession, chargePercentage }} />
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
      <ChargingTitle {...{ hasSessionEndedSuccessfully, chargePercentage }} />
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

const styles = StyleSheet.create({
  box: { alignSelf: 'center', width: WIDTH, height: HEIGHT },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center' },
});
