import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';

import { Typography } from '@/design_system/components';
import { themedStyles, useTheme } from '@/design_system/theme';

interface GalleryProps extends ViewProps {
  images: string[];
}

/** Pictures by which a driver recognises the place. */
export const Gallery = ({ images, ...rest }: GalleryProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useStyles();
  const width = useWindowDimensions().width - 2 * theme.spacingS;
  return (
    <View {...rest}>
      <Typography type="h2" accessibilityRole="header" style={styles.heading}>
        {t('location:gallery')}
      </Typography>
      {images.map((uri, index) => (
        <Image
          key={index}
          source={{ uri }}
          accessible={false}
          style={[styles.picture, { width, height: 0.75 * width }]}
        />
      ))}
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    heading: { marginBottom: theme.spacingS },
    picture: {
      marginBottom: theme.spacingS,
      borderRadius: theme.roundnessBorderRadius,
      backgroundColor: theme.color1,
    },
  }),
);
