/*
 * Stacks a round picture, or a short text over it, on a see-through halo and hangs a label on the
 * lower edge. `HomeCharger` turns the type into colours and hands the icon sources on to
 * `LabelBar`, which draws the icon beside the label. The disc is a button only where there is a
 * press handler.
 */
import {
  Image,
  Pressable,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type ViewProps,
} from 'react-native';

import { themedStyles, useTheme } from '@/design_system/theme';

import { Icon, type IconSource } from './Icon';
import { Typography } from './Typography';

type HomeChargerProps = ViewProps &
  IconSource & {
    /**
     * Success recolours the rim of the face alone; danger recolours the rim, the halo and the icon
     * of the label.
     */
    type?: 'primary' | 'success' | 'danger';
    label?: string;
    image?: ImageSourcePropType;
    /**
     * Lies over the picture, which fades to an opacity of 0.2, and comes before `label` as the
     * name of the button.
     */
    infoText?: string;
    onPress?: () => void;
  };

/** A picture of a charger in a disc that shows its state, with a label below. */
export const HomeCharger = ({
  type = 'primary',
  icon,
  customSVG,
  externalSVG,
  label,
  image,
  infoText,
  onPress,
  style,
  ...rest
}: HomeChargerProps) => {
  const styles = useStyles();
  const source = { icon, customSVG, externalSVG };
  const isDanger = type === 'danger';
  // The halo is a layer under the face and not its parent, as its opacity would then fade the
  // picture and the text too. Without `onPress` the face is no element of its own for screen
  // readers, so they reach the text in it instead.
  return (
    <View {...rest} style={[styles.outer, style]}>
      <View style={styles.disc}>
        <View style={[StyleSheet.absoluteFill, styles.halo, isDanger && styles.dangerHalo]} />
        <Pressable
          accessible={!!onPress}
          role={onPress && 'button'}
          aria-label={onPress && (infoText ?? label)}
          disabled={!onPress}
          onPress={onPress}
          style={[
            styles.face,
            type === 'success' && styles.successFace,
            isDanger && styles.dangerFace,
          ]}
        >
          {image && (
            <Image
              source={image}
              style={[StyleSheet.absoluteFill, styles.image, !!infoText && styles.faintImage]}
            />
          )}
          {!!infoText && (
            // The disc doesn't grow with the phone's text: a larger one would be cut off.
            <Typography type="h1" allowFontScaling={false} style={styles.infoText}>
              {infoText}
            </Typography>
          )}
        </Pressable>
      </View>
      <LabelBar {...source} label={label} isDanger={isDanger} />
    </View>
  );
};

const LabelBar = ({
  label,
  isDanger,
  ...source
}: IconSource & { label?: string; isDanger: boolean }) => {
  const { theme } = useTheme();
  const styles = useStyles();
  return (
    <View style={styles.label}>
      {(source.icon || source.customSVG) && (
        <Icon
          {...source}
          size="M"
          iconColor={isDanger ? theme.colorDanger : theme.colorPrimary}
          style={styles.labelIcon}
        />
      )}
      <Typography type="controlLarge" style={styles.labelText}>
        {label}
      </Typography>
    </View>
  );
};

/**
 * At the full width of 400 the padding of 46 leaves a face of 308 with a halo 46 wide around it.
 * The label moves up by 22, half its smallest height of 44, so it covers part of the halo and ends
 * 24 short of the face. The radius of 1000 is far more than half of 400, which keeps both shapes
 * round.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    outer: { width: '100%', alignItems: 'center' },
    disc: { width: '100%', maxWidth: 400, aspectRatio: 1, padding: 46 },
    halo: {
      borderRadius: 1000,
      backgroundColor: theme.colorPrimary,
      opacity: 0.3,
    },
    dangerHalo: { backgroundColor: theme.colorDanger },
    face: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      padding: 16,
      overflow: 'hidden',
      borderWidth: 5,
      borderColor: theme.colorPrimary,
      borderRadius: 1000,
      backgroundColor: theme.colorPrimary,
    },
    successFace: { borderColor: theme.colorSuccess },
    dangerFace: { borderColor: theme.colorDanger },
    image: { width: '100%', height: '100%' },
    faintImage: { opacity: 0.2 },
    infoText: { textAlign: 'center' },
    label: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 44,
      maxWidth: '100%',
      marginTop: -22,
      paddingHorizontal: 8,
      paddingVertical: 6,
      borderRadius: theme.roundnessBorderRadius,
      backgroundColor: theme.color1,
    },
    labelIcon: { marginEnd: theme.spacingXS },
    labelText: { flexShrink: 1 },
  }),
);
