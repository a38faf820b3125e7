import { Dimensions, PixelRatio, Platform } from 'react-native';

// Read once: a turned phone or a split screen doesn't change the sizes of a running app.
const { width, height } = Dimensions.get('window');

/** Scales a size drawn for a window of 375 by 812 points to this phone's, within limits. */
export const normalizeSize = (size: number, isVertical = false): number => {
  const scaled = size * (isVertical ? height / 812 : width / 375);
  const lowest = size * (isVertical ? 0.9 : 0.85);
  const clamped = Math.min(size * 1.25, Math.max(lowest, scaled));
  const rounded = Math.round(PixelRatio.roundToNearestPixel(clamped));
  return Platform.OS === 'android' ? rounded - 1 : rounded;
};
