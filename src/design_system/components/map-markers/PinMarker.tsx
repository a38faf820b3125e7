/*
 * Draws a map pin in layers: highlight, body, round head with an icon or image, current type and
 * progress. Later layers lie over earlier ones, so their order matters. `Pin` does the drawing,
 * and the exported `PinMarker` wraps it in a memo that compares a fixed list of properties.
 */
import { memo, type PropsWithChildren } from 'react';
import { Image, PixelRatio, StyleSheet, View, type ViewProps } from 'react-native';

import { Icon, type IconSource } from '@/design_system/components/Icon';
import { Typography } from '@/design_system/components/Typography';
import { themedStyles, useTheme } from '@/design_system/theme';
import { Path, Svg } from '@/platform/drawing';

import { GradientCircle } from './GradientCircle';
import { ProgressBar, ProgressCircle } from './PinProgress';

type PinMarkerProps = ViewProps &
  IconSource & {
    acDc?: 'AC' | 'DC' | 'AC/DC';
    /**
     * Also sets the icon's size, even without progress: M for "bar", S for "circle".
     */
    progressType?: 'bar' | 'circle';
    /** From 0 to 100; null shows no progress. */
    progressPercentage?: number | null;
    selected?: boolean;
    /** Replaces the icon. */
    pinImageUrl?: string;
    /**
     * Called when the image has loaded, so not for a pin with an icon.
     */
    onImageLoaded?: () => void;
  };

const Pin = ({
  icon,
  customSVG,
  externalSVG,
  acDc,
  progressType = 'bar',
  progressPercentage = null,
  selected = false,
  pinImageUrl,
  onImageLoaded,
  style,
  ...rest
}: PinMarkerProps) => {
  const { theme } = useTheme();
  const styles = useStyles();
  const source = { icon, customSVG, externalSVG };
  // Compared with null, since 0 is progress too and shows a bar.
  const hasBar = progressPercentage !== null && progressType === 'bar';
  // The ring needs room around the head, so the disc shrinks from 50 to 36.
  const hasCircle = progressPercentage !== null && progressType === 'circle';
  return (
    <View {...rest} style={[style, styles.box]}>
      {selected && <View style={styles.highlight} />}
      <Drawing>
        <PinBody />
        {hasCircle && !pinImageUrl && <ProgressCircle percentage={progressPercentage} />}
      </Drawing>
      <GradientCircle style={[styles.head, hasCircle && styles.smallHead]}>
        {pinImageUrl ? (
          <Image source={{ uri: pinImageUrl }} onLoad={onImageLoaded} style={styles.image} />
        ) : (
          <Icon
            {...source}
            size={progressType === 'bar' ? 'M' : 'S'}
            iconColor={theme.colorTextOnPrimary}
            style={hasBar && styles.raisedIcon}
          />
        )}
      </GradientCircle>
      {!!acDc && <CurrentType acDc={acDc} isUnderBar={hasBar} />}
      {hasBar && <ProgressBar percentage={progressPercentage} style={styles.bar} />}
      {hasCircle && !!pinImageUrl && (
        <Drawing>
          <ProgressCircle percentage={progressPercentage} />
        </Drawing>
      )}
    </View>
  );
};

/**
 * Over the whole pin. A browser arranges each drawing of each pin anew for every piece of ground that
 * it adds to the map: so the ring shares one with the body, unless an image would cover it.
 */
const Drawing = ({ children }: PropsWithChildren) => (
  <Svg aria-hidden width={60} height={84} viewBox="-1 -1 62 86" style={drawingStyle}>
    {children}
  </Svg>
);

/**
 * The head is an arc of radius 30 about the point 30, 30, and the tip a curve of radius 8 that
 * ends at 84. The outline reaches half a unit further, into the margin of one unit that the
 * viewBox of `Drawing` leaves.
 */
const PinBody = () => {
  const { theme } = useTheme();
  return (
    <Path
      d="M56.34 44.35A30 30 0 1 0 3.66 44.35L22.98 79.83A8 8 0 0 0 37.02 79.83Z"
      fillRule="evenodd"
      fill={theme.colorTextNormal}
      stroke={theme.colorTextOnPrimary}
      strokeWidth={1}
    />
  );
};

/**
 * Absolute, so that the drawings and the head lie over one another instead of in a column.
 */
const drawingStyle = { position: 'absolute', overflow: 'visible' } as const;

/**
 * The style for a label under a bar comes last: "AC/DC" keeps its small font there but takes that
 * style's distance from the bottom.
 */
const CurrentType = ({ acDc, isUnderBar }: { acDc: string; isUnderBar: boolean }) => {
  const styles = useStyles();
  return (
    <Typography
      type="miniature"
      bold
      allowFontScaling={false}
      style={[
        styles.label,
        acDc === 'AC/DC' && styles.longLabel,
        isUnderBar && styles.labelUnderBar,
      ]}
    >
      {acDc}
    </Typography>
  );
};

/**
 * A property that changes the picture has to be listed here, or a pin keeps its old look. Others,
 * such as `style` or handlers, arrive only with the next listed change. Values are compared by
 * identity, so a `customSVG` object made anew on each render draws the pin again each time.
 */
const DRAWN_PROPERTIES = [
  'icon',
  'customSVG',
  'externalSVG',
  'acDc',
  'progressType',
  'progressPercentage',
  'selected',
  'pinImageUrl',
] as const;

/** A map holds hundreds of pins: only what changes the picture draws one again. */
const areEqual = (previous: PinMarkerProps, next: PinMarkerProps) =>
  DRAWN_PROPERTIES.every((name) => previous[name] === next[name]);

/** A location on the map. */
export const PinMarker = memo(Pin, areEqual);

/**
 * The numbers keep the circles about one centre, 30 from the top and the start: the head has 5 +
 * 25, the small head 12 + 18 and the highlight -10 + 40. Change an offset and its size together.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    box: { width: 60, height: 84 },
    highlight: {
      position: 'absolute',
      top: -10,
      start: -10,
      width: 80,
      height: 80,
      borderRadius: 40,
      backgroundColor: theme.colorPrimary,
      opacity: 0.5,
    },
    head: { position: 'absolute', top: 5, start: 5 },
    smallHead: { top: 12, start: 12, width: 36, height: 36 },
    image: {
      width: 50,
      height: 50,
      borderWidth: 1 / PixelRatio.get(),
      borderColor: 'transparent',
      borderRadius: 25,
    },
    raisedIcon: { marginBottom: 10 },
    label: {
      position: 'absolute',
      bottom: 15,
      width: '100%',
      color: theme.colorBase,
      fontSize: 10,
      textAlign: 'center',
    },
    longLabel: { bottom: theme.spacingS, fontSize: 7 },
    labelUnderBar: { bottom: 12 },
    bar: { position: 'absolute', bottom: 26, start: 3.5 },
  }),
);
