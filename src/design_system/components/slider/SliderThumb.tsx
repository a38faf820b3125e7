import { StyleSheet, View } from 'react-native';

import { getGradientProps } from '@/design_system/components/getGradientProps';
import { isRTLEnabled, themedStyles, useTheme } from '@/design_system/theme';
import { keys } from '@/platform/keys';
import { Animated, useAnimatedStyle, type SharedValue } from '@/platform/motion';

import { SliderLabel, type SliderLabelContent } from './SliderLabel';
import type { SliderScale } from './sliderScale';
import { THUMB_SIDE } from './useSliderThumbs';

interface MovingThumbProps {
  index: number;
  value: number;
  positions: SharedValue<number[]>;
  /** Length of the way from the first to the last value. */
  travel: number;
  scale: SliderScale;
  disabled: boolean;
  name?: string;
  labelContent?: SliderLabelContent;
  onMove: (value: number) => void;
}

/** A thumb in its place on the track, with its label. Keys and screen readers move it too. */
export const MovingThumb = ({
  index,
  value,
  positions,
  travel,
  scale: { minimumValue, maximumValue, step },
  disabled,
  name,
  labelContent,
  onMove,
}: MovingThumbProps) => {
  const styles = useStyles();
  const direction = isRTLEnabled() ? -1 : 1;
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: (positions.get()[index] ?? 0) * travel * direction }],
  }));

  // One step of a long scale would hardly be a move.
  const leap = Math.max(step, (maximumValue - minimumValue) / 20);
  const moveBy = (distance: number) => () => onMove(value + distance);
  return (
    <Animated.View style={[styles.thumb, place]}>
      <View style={styles.label}>
        <SliderLabel sliderValue={value} content={labelContent} />
      </View>
      <View
        accessible
        // An iPhone lets no "slider" be swiped up and down.
        accessibilityRole="adjustable"
        aria-label={name}
        aria-disabled={disabled}
        aria-valuemin={minimumValue}
        aria-valuemax={maximumValue}
        aria-valuenow={value}
        aria-valuetext={String(value)}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          !disabled && moveBy(nativeEvent.actionName === 'increment' ? leap : -leap)()
        }
        tabIndex={disabled ? -1 : 0}
        {...keys.keyActions(
          disabled
            ? {}
            : {
                ArrowRight: moveBy(step * direction),
                ArrowLeft: moveBy(-step * direction),
                ArrowUp: moveBy(step),
                ArrowDown: moveBy(-step),
                PageUp: moveBy(leap),
                PageDown: moveBy(-leap),
                Home: () => onMove(minimumValue),
                End: () => onMove(maximumValue),
              },
        )}
        style={styles.handle}
      >
        <SliderThumb disabled={disabled} />
      </View>
    </Animated.View>
  );
};

/** The disc that is moved along the track. */
const SliderThumb = ({ disabled = false }: { disabled?: boolean }) => {
  const { theme, GradientComponent } = useTheme();
  const styles = useStyles();
  return (
    <View style={[styles.disc, disabled ? styles.disabled : styles.enabled]}>
      {!disabled && GradientComponent && (
        <GradientComponent {...getGradientProps(theme)} style={styles.gradient} />
      )}
    </View>
  );
};

const LABEL_ROOM = 200;

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    thumb: { position: 'absolute', start: 0, width: THUMB_SIDE },
    // The label takes the width that it needs, centred over the thumb.
    label: {
      position: 'absolute',
      bottom: '100%',
      start: (THUMB_SIDE - LABEL_ROOM) / 2,
      width: LABEL_ROOM,
      marginBottom: 4,
      alignItems: 'center',
      pointerEvents: 'none',
    },
    handle: { borderRadius: THUMB_SIDE / 2 },
    disc: { width: THUMB_SIDE, height: THUMB_SIDE, borderRadius: THUMB_SIDE / 2 },
    // Android casts a shadow from filled views only.
    enabled: {
      backgroundColor: theme.colorPrimary,
      borderWidth: 2,
      borderColor: theme.colorTextNormal,
      ...theme.shadows.shadowPrimary,
    },
    disabled: { backgroundColor: theme.color2 },
    gradient: { flex: 1, borderRadius: 15 },
  }),
);
