import { useIsFocused } from '@react-navigation/native';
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
  // It reaches across the paddings of a phone's screen, whose edge the cable comes from.
  const width = Math.min(WIDTH, useWindowDimensions().width);
  return (
    <View style={[styles.box, { width }]}>
      <ChargingTitle {...{ hasSessionEndedSuccessfully, chargePercentage }} />
      <Svg aria-hidden width={width} height={HEIGHT} viewBox="26 5 390 218" fill="none">
        <CarShadow isLight={isLight} />
        <Shapes shapes={beneath} />
        {isFocused && !hasSessionEndedSuccessfully && (
          <BatteryCells {...{ hasRunningSession, chargePercentage }} />
        )}
        <Shapes shapes={above} />
        <G opacity={0.15}>
          <Shapes shapes={body} />
          {isLight && <Shapes shapes={lightBody} />}
        </G>
        <Shapes shapes={shine} />
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({ box: { alignSelf: 'center' } });
