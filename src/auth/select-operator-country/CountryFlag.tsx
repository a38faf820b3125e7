/*
 * Draws a flag within a fixed box of 25 by 30, whose measures are exported so that neighbours can
 * align.
 */
import { Image, StyleSheet, type ImageSourcePropType } from 'react-native';

export const countryFlagWidth = 25;
export const countryFlagHeight = 30;

export const CountryFlag = ({ countryFlag }: { countryFlag: ImageSourcePropType }) => (
  <Image source={countryFlag} resizeMode="contain" style={styles.flag} />
);

const styles = StyleSheet.create({ flag: { width: countryFlagWidth, height: countryFlagHeight } });
