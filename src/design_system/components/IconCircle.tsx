/*
 * Draws a `customSVG` in a disc coloured by the alert type, with a title below. `IconCircle` looks
 * up the colours and rims the disc with either a plain border or `CountdownRing`, whose arc comes
 * from `getArcProps`. No timer runs here: the ring shrinks as the parent passes smaller
 * percentages.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { isRTLEnabled, themedStyles, useTheme } from '@/design_system/theme';
import { Circle, Path, Svg } from '@/platform/drawing';

import { alertLooks, type AlertType } from './Alert';
import type { IconCustomSVGProps } from './Icon';
import { Typography } from './Typography';

type IconCircleProps = ViewProps & {
  type?: AlertType;
  /**
   * Drawn at its own `width` and `height`, unlike in `Icon`, within a box of 210 by 210.
   */
  customSVG?: IconCustomSVGProps;
  iconColor?: string;
  title?: string;
  /** What is left of a countdown, from 0 to 100. */
  countdownPercentage?: number;
};

/** A drawing in a large disc, which can be ringed by a countdown and have a title. */
export const IconCircle = ({
  type = 'info',
  customSVG,
  iconColor,
  title,
  countdownPercentage = 0,
  style,
  ...rest
}: IconCircleProps) => {
  const { theme } = useTheme();
  const styles = useStyles();
  const { color, tint } = alertLooks[type] ?? alertLooks.info;
  // The ring takes the place of the border. At 0 the countdown counts as absent, so the border of
  // 4 comes back.
  const border = { borderWidth: countdownPercentage ? 0 : 4, borderColor: theme[color] };
  return (
    <View {...rest} style={[styles.outer, style]}>
      <View style={[styles.disc, { backgroundColor: theme[tint] }, border]}>
        {customSVG && (
          <View style={styles.drawing}>
            <Svg
              aria-hidden
              width={customSVG.width}
              height={customSVG.height}
              viewBox={customSVG.viewBox}
            >
              <Path
                d={customSVG.d}
                fillRule={customSVG.fillRule}
                clipRule={customSVG.clipRule}
                fill={iconColor || theme.colorTextNormal}
              />
            </Svg>
          </View>
        )}
        {!!countdownPercentage && (
          <CountdownRing percentage={countdownPercentage} color={theme[color]} />
        )}
      </View>
      {!!title && (
        <Typography type="h1" bold style={styles.title}>
          {title}
        </Typography>
      )}
    </View>
  );
};

/**
 * The radius of 121.5 and half the stroke, 6.5, add up to 128, so the ring ends flush with the
 * disc; its 256 must follow the disc's size. A circle's stroke starts at the right, which
 * `ringStyle` turns to the top.
 */
const CountdownRing = ({ percentage, color }: { percentage: number; color: string }) => (
  <Svg aria-hidden width={256} height={256} viewBox="0 0 256 256" style={ringStyle}>
    <Circle
      cx={128}
      cy={128}
      r={121.5}
      fill="none"
      stroke={color}
      strokeWidth={13}
      strokeLinecap="round"
      {...getArcProps(121.5, percentage, true)}
    />
  </Svg>
);

const ringStyle = { position: 'absolute', transform: [{ rotate: '-90deg' }] } as const;

/**
 * Strokes a share of a circle from its top, where the drawing must be turned by a quarter to the
 * left. Layouts from right to left run the other way round.
 */
const getArcProps = (radius: number, percentage: number, isClockwise: boolean) => {
  const circumference = 2 * Math.PI * radius;
  // One dash as long as the circle is shifted by the part to leave out. With 75 percent the
  // circumference is about 763.4 and the gap 190.9: a positive offset leaves the last quarter
  // blank, so the arc runs clockwise from the top; a negative one leaves the first quarter blank.
  const gap = (circumference * (100 - percentage)) / 100;
  return {
    strokeDasharray: [circumference, circumference],
    strokeDashoffset: isClockwise === isRTLEnabled() ? -gap : gap,
  };
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    outer: { width: '100%', alignItems: 'center' },
    disc: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 256,
      height: 256,
      borderRadius: 128,
    },
    drawing: { alignItems: 'center', justifyContent: 'center', width: 210, height: 210 },
    title: {
      marginTop: theme.spacingXS,
      color: theme.colorSuccess,
      fontSize: 39,
      lineHeight: 47,
      textAlign: 'center',
    },
  }),
);
