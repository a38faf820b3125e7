import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

/** The corners of a rounded box that are square. Left and right turn with the layout. */
export interface SharpCorners {
  sharpBorder?: boolean;
  sharpTopLeftBorder?: boolean;
  sharpTopRightBorder?: boolean;
  sharpBottomLeftBorder?: boolean;
  sharpBottomRightBorder?: boolean;
}

/** Goes over the style that rounds the box. */
export const sharpCorners = (corners: SharpCorners): StyleProp<ViewStyle> => [
  corners.sharpBorder && styles.all,
  corners.sharpTopLeftBorder && styles.topLeft,
  corners.sharpTopRightBorder && styles.topRight,
  corners.sharpBottomLeftBorder && styles.bottomLeft,
  corners.sharpBottomRightBorder && styles.bottomRight,
];

const styles = StyleSheet.create({
  all: { borderRadius: 0 },
  topLeft: { borderStartStartRadius: 0 },
  topRight: { borderStartEndRadius: 0 },
  bottomLeft: { borderEndStartRadius: 0 },
  bottomRight: { borderEndEndRadius: 0 },
});
