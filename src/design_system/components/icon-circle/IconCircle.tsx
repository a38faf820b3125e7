/*
 * Draws a tinted disc with an optional filled path in its middle and an optional title below. The
 * `type` picks a pair of theme colours, and the ring colour of that pair serves both the plain
 * border and the countdown arc. The disc shows either the border or the arc, never both, depending
 * on whether any countdown is left.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import type { IconCustomSVGProps } from '@/design_system/components/icon';
import { getArcProps } from '@/design_system/components/progress-arc/getArcProps';
import { Typography } from '@/design_system/components/typography';
import { themedStyles, useTheme, type Theme } from '@/design_system/theme';
import { Circle, Path, Svg } from '@/platform/drawing';

export type IconCircleProps = ViewProps & {
  /**
   * The names come from the table below, so a new entry there also becomes a valid `type`.
   */
  type?: keyof typeof colors;
  customSVG?: IconCustomSVGProps;
  iconColor?: string;
  title?: string;
  /** What is left of a countdown, from 0 to 100. */
  countdownPercentage?: number;
};

/**
 * The entries are functions because the theme is known only while rendering.
 */
const colors = {
  info: (theme: Theme) => ({ disc: theme.colorInfo30, ring: theme.colorInfo }),
  success: (theme: Theme) => ({ disc: theme.colorSuccess30, ring: theme.colorSuccess }),
  warning: (theme: Theme) => ({ disc: theme.colorWarning30, ring: theme.colorWarning }),
  danger: (theme: Theme) => ({ disc: theme.colorDanger30, ring: theme.colorDanger }),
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
  // A name that isn't in the table, which can still come from untyped data, gets the info colours
  // instead of failing.
  const { disc, ring } = (colors[type] ?? colors.info)(theme);
  // At 0 the border is 4 wide and no arc is drawn; at 40, say, the border goes and the arc takes
  // the edge.
  const border = { borderWidth: countdownPercentage ? 0 : 4, borderColor: ring };
  return (
    <View {...rest} style={[styles.outer, style]}>
      <View style={[styles.disc, { backgroundColor: disc }, border]}>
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
        {!!countdownPercentage && <CountdownRing percentage={countdownPercentage} color={ring} />}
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
 * Half the stroke, 6.5, and the radius of 121.5 add up to 128, so the arc ends flush with the
 * disc's edge. The arc's lengths are worked out from the same radius: change both together.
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

/**
 * An SVG circle starts at three o'clock, and the quarter turn back moves that start to the top.
 * Absolute placement keeps the ring from pushing the drawing out of the middle.
 */
const ringStyle = { position: 'absolute', transform: [{ rotate: '-90deg' }] } as const;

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
