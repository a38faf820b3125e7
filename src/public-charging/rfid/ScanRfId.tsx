/*
 * Draws the picture in one colour on a disc whose tint and border come from the table that alerts
 * use. The shapes are joined into a single path; each starts with an absolute move, so they need
 * no separator, and the default nonzero fill rule makes holes by direction.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { alertLooks, type AlertType } from '@/design_system/components/Alert';
import { themedStyles, useTheme } from '@/design_system/theme';
import { Path, Svg } from '@/platform/drawing';

interface ScanRfIdProps {
  type: AlertType;
  /**
   * Drops the coloured border; the tint stays.
   */
  noBorder?: boolean;
}

/** A hand that holds a card to a reader, in a disc that shows how it went. */
export const ScanRfId = ({ type, noBorder }: ScanRfIdProps) => {
  const { theme } = useTheme();
  const styles = useStyles();
  // All sizes follow from this one: a window 400 wide gives a disc of 260 with a radius of 130,
  // and a drawing area of 208 by 130.
  const side = 0.65 * useWindowDimensions().width;
  const { color, tint } = alertLooks[type];
  return (
    <View
      style={[
        styles.disc,
        { width: side, height: side, borderRadius: side / 2, backgroundColor: theme[tint] },
        !noBorder && { borderWidth: 4, borderColor: theme[color] },
      ]}
    >
      <Svg aria-hidden width={0.8 * side} height={0.5 * side} viewBox="0 0 196 83">
        <Path d={Object.values(drawing).join('')} fill={theme.colorTextNormal} />
      </Svg>
    </View>
  );
};

/** From left to right. What runs the other way round is a hole. */
const drawing = {
  sleeve: 'M3 18H11Q14 18 14 21V67Q14 70 11 70H3Q0 70 0 67V21Q0 18 3 18Z',
  hand: 'M18 25L36 19Q42 17 48 19L77 28A6.5 6.5 0 0 1 73 40.5L52 35V57L74 62A5 5 0 0 1 73 72L40 70Q28 69 18 65Z',
  card: 'M62 22H106Q111 22 111 27V57Q111 62 106 62H62Q57 62 57 57V27Q57 22 62 22ZM62 26.5Q61.5 26.5 61.5 27V57Q61.5 57.5 62 57.5H106Q106.5 57.5 106.5 57V27Q106.5 26.5 106 26.5Z',
  nearWave: 'M117 33.5L121 30.5A18 18 0 0 1 121 53.5L117 50.5A13 13 0 0 0 117 33.5Z',
  farWave: 'M126 27L130 24A28.5 28.5 0 0 1 130 60L126 57A23.5 23.5 0 0 0 126 27Z',
  reader:
    'M168 2A25 39.5 0 0 1 168 81A25 39.5 0 0 1 168 2ZM168 7A20 34.5 0 0 0 168 76A20 34.5 0 0 0 168 7Z',
  lamp: 'M168 18A4 4 0 0 1 168 26A4 4 0 0 1 168 18Z',
};

const useStyles = themedStyles(() =>
  StyleSheet.create({
    disc: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  }),
);
