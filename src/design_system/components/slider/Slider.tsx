/*
 * Draws a track with one thumb for each value and reports where the user moves them. The measured
 * width of the rail gives the travel of the thumbs, and `useSliderThumbs` supplies their shared
 * positions, which the thumbs and the filled part both use. Drags and single moves are given the
 * same `change`, which reports a new value but stores nothing: the caller has to pass it back as
 * `value`.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { getGradientProps } from '@/design_system/components/getGradientProps';
import { touchSlop } from '@/design_system/components/pressable';
import { isRTLEnabled, themedStyles, useTheme } from '@/design_system/theme';
import { Animated, GestureDetector, useAnimatedStyle } from '@/platform/motion';

import type { SliderLabelContent } from './SliderLabel';
import { limitThumb, toRatio, toValue } from './sliderScale';
import { MovingThumb } from './SliderThumb';
import { THUMB_SIDE, useSliderThumbs } from './useSliderThumbs';

interface SliderProps extends ViewProps {
  /** A list gives a thumb for each entry. */
  value: number | number[];
  /**
   * Gets the same shape as `value`: a number for a number, the whole list for a list, even if a
   * single thumb moved.
   */
  onValueChange: (value: number | number[]) => void;
  minimumValue: number;
  maximumValue: number;
  step?: number;
  disabled?: boolean;
  /** The track is highlighted from its start up to this value. */
  highlightPoint?: number;
  /** Of the bubble above the thumb, which shows the value without it. */
  labelContent?: SliderLabelContent;
}

/** Picks a number or a range on a track. The caller keeps the value. */
export const Slider = ({
  value,
  onValueChange,
  minimumValue,
  maximumValue,
  step = 1,
  disabled = false,
  highlightPoint = 0,
  labelContent,
  style,
  'aria-label': name,
  ...rest
}: SliderProps) => {
  const styles = useStyles();
  // Stays 0 until the rail is laid out; `travel` is kept from going below 0 for that first render.
  const [width, setWidth] = useState(0);
  const values = useMemo(() => (Array.isArray(value) ? value : [value]), [value]);
  const scale = useMemo(
    () => ({ minimumValue, maximumValue, step }),
    [minimumValue, maximumValue, step],
  );

  const change = (index: number, next: number) => {
    // A move that ends on the old value is not reported, for instance at the end of the track or
    // against a neighbour.
    if (next === values[index]) return;
    const changed = values.map((old, thumb) => (thumb === index ? next : old));
    onValueChange(Array.isArray(value) ? changed : next);
  };
  const { positions, gesture } = useSliderThumbs({ values, scale, width, disabled, change });

  // `start` turns with the layout but `translateX` does not, so a layout from right to left needs
  // the opposite sign.
  const direction = isRTLEnabled() ? -1 : 1;
  const travel = Math.max(0, width - THUMB_SIDE);
  const chosen = useAnimatedStyle(() => {
    // Positions are shares of the travel, and half a thumb is added to reach its centre. With a
    // width of 300 and a thumb of 20, position 0.5 gives 0.5 * 280 + 10 = 150. A single thumb
    // fills from the start of the track, several fill from the first to the last, so the values
    // have to ascend.
    const places = positions.get().map((position) => position * travel + THUMB_SIDE / 2);
    const start = places.length > 1 ? (places[0] ?? 0) : 0;
    return {
      width: (places.at(-1) ?? 0) - start,
      transform: [{ translateX: start * direction }],
    };
  });
  // A maximum of 0 would divide by zero. With a width of 300, a maximum of 20 and a point of 5 the
  // sector is 75 wide.
  const sectorWidth = maximumValue ? (width / maximumValue) * highlightPoint : 0;

  return (
    <View {...rest} style={[styles.slider, style]}>
      <GestureDetector gesture={gesture} touchAction="pan-y">
        <View
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          style={styles.rail}
        >
          <View style={styles.track}>
            <Animated.View style={[styles.part, chosen]}>
              <GradientTrack />
            </Animated.View>
            <View style={[styles.part, { start: toRatio(1, scale) * travel }]}>
              <View style={[styles.sector, { width: sectorWidth }]} />
            </View>
          </View>
          {values.map((thumbValue, index) => (
            <MovingThumb
              key={index}
              index={index}
              value={thumbValue}
              positions={positions}
              travel={travel}
              scale={scale}
              disabled={disabled}
              name={name}
              labelContent={labelContent}
              onMove={(next) => {
                // The value first goes to a ratio and back to land on a step; the limit comes
                // last, so it has the final word on how far this thumb may go beside the others.
                const onStep = toValue(toRatio(next, scale), scale);
                change(index, limitThumb(onStep, index, values, scale));
              }}
            />
          ))}
        </View>
      </GestureDetector>
    </View>
  );
};

/** Fills the chosen part of the track. */
const GradientTrack = () => {
  const { theme, GradientComponent } = useTheme();
  if (!GradientComponent) return null;
  return <GradientComponent {...getGradientProps(theme)} style={{ flex: 1, borderRadius: 12 }} />;
};

const TRACK_HEIGHT = 24;
/**
 * Added to the rail above and below the thumb and taken back by its margins, so the larger touch
 * area does not push the surrounding layout apart.
 */
const REACH = touchSlop(THUMB_SIDE);

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    // Room for the label above.
    slider: { width: '100%', paddingTop: 40 },
    // Fingers reach over what is seen.
    rail: {
      height: THUMB_SIDE + 2 * REACH,
      marginTop: theme.spacingXS / 2 - REACH,
      marginBottom: -REACH,
      justifyContent: 'center',
    },
    track: {
      height: TRACK_HEIGHT,
      overflow: 'hidden',
      borderRadius: 12,
      backgroundColor: theme.color1,
    },
    part: { position: 'absolute', start: 0, height: TRACK_HEIGHT },
    sector: {
      height: TRACK_HEIGHT,
      borderTopStartRadius: 12,
      borderBottomStartRadius: 12,
      backgroundColor: theme.colorSuccess,
    },
  }),
);
