/*
 * Turns touches on a track into places of thumbs and new values. The places are shared ratios that
 * a drag moves directly, while the values belong to the caller, who hears of a new one through
 * `change`. A drag chooses its thumb at the start and keeps it in `touch` until the next drag.
 * After it, the effect lets the thumbs glide to the current values. A tap only reports a value,
 * and the thumb follows once `values` has changed.
 */
import { useEffect, useState } from 'react';

import { isRTLEnabled } from '@/design_system/theme';
import { Gesture, scheduleOnRN, useSharedValue, withTiming } from '@/platform/motion';

import { limitThumb, nearestThumb, toRatio, toValue, type SliderScale } from './sliderScale';

export const THUMB_SIDE = 32;

interface SliderThumbs {
  values: number[];
  scale: SliderScale;
  /** Of the track. */
  width: number;
  disabled: boolean;
  change: (index: number, value: number) => void;
}

/** The places of the thumbs on the track, from 0 to 1, and the gesture that moves them. */
export const useSliderThumbs = ({ values, scale, width, disabled, change }: SliderThumbs) => {
  const positions = useSharedValue(values.map((value) => toRatio(value, scale)));
  const touch = useSharedValue({ index: 0, grip: 0 });
  const [isDragged, setIsDragged] = useState(false);

  // While a finger leads a thumb, the thumb is where the finger is; then it rests on its value.
  useEffect(() => {
    // Otherwise each value reported during a drag would start a glide to its step and pull the
    // thumb away from the finger.
    if (isDragged) return;
    const places = values.map((value) => toRatio(value, scale));
    positions.set(withTiming(places, { duration: 150 }));
  }, [positions, values, scale, isDragged]);

  // The way of a thumb's centre, which stays half a thumb inside each end: 200 on a track that is
  // 232 wide.
  const travel = width - THUMB_SIDE;
  const isMirrored = isRTLEnabled();
  const placeOf = (x: number) => {
    'worklet';
    // With a travel of 200, x = 116 gives (116 - 16) / 200 = 0.5. Near the ends the result leaves
    // 0 to 1; `limitThumb` brings the value back into range later.
    const place = (x - THUMB_SIDE / 2) / travel;
    // x counts from the left, but a right-to-left scale begins at the right.
    return isMirrored ? 1 - place : place;
  };
  const changeTo = (index: number, place: number) => {
    'worklet';
    const value = limitThumb(toValue(place, scale), index, values, scale);
    // Moves within one step report nothing.
    if (value !== values[index]) scheduleOnRN(change, index, value);
  };

  const drag = Gesture.Pan()
    .enabled(!disabled)
    .activeOffsetX([-4, 4])
    .failOffsetY([-12, 12])
    .onStart(({ x, translationX }) => {
      // The drag begins only after some movement, so this goes back to where the finger came down.
      const place = placeOf(x - translationX);
      const index = nearestThumb(place, positions.get());
      const grip = (positions.get()[index] ?? place) - place;
      // A thumb is held where it was touched, and comes to a finger beside it.
      const isOnThumb = Math.abs(grip) * travel <= THUMB_SIDE / 2;
      // The grip is the way from the finger to the thumb's centre, as a ratio: 8 of 200 is 0.04.
      // Added to each later place, it keeps the thumb from jumping.
      touch.set({ index, grip: isOnThumb ? grip : 0 });
      scheduleOnRN(setIsDragged, true);
    })
    .onUpdate(({ x }) => {
      const { index, grip } = touch.get();
      const place = placeOf(x) + grip;
      const { minimumValue, maximumValue } = scale;
      // Not rounded to a step, so that the thumb follows the finger smoothly; `changeTo` does the
      // rounding for the reported value.
      const exact = minimumValue + place * (maximumValue - minimumValue);
      const reached = toRatio(limitThumb(exact, index, values, scale), scale);
      positions.set(positions.get().map((old, thumb) => (thumb === index ? reached : old)));
      changeTo(index, place);
    })
    .onEnd(() => scheduleOnRN(setIsDragged, false));

  const press = Gesture.Tap()
    .enabled(!disabled)
    .maxDistance(10)
    .onEnd(({ x }) => {
      const place = placeOf(x);
      changeTo(nearestThumb(place, positions.get()), place);
    });

  // The gesture that becomes active first cancels the other, so one touch is never both.
  return { positions, gesture: Gesture.Race(drag, press) };
};
