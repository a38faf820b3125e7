import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { themedStyles, useTheme } from '@/design_system/theme';
import { WebPage } from '@/platform/web-page';

import { createHtml } from './createHtml';

/** The location's photo, over its pin. A page of its own: the map draws a callout before photos arrive. */
export const LocationCallout = memo(({ imageUri }: { imageUri: string }) => {
  const { theme } = useTheme();
  const styles = useStyles();
  return (
    <View aria-hidden style={styles.box}>
      <WebPage
        source={{ html: createHtml(imageUri, theme.colorBase) }}
        // The map may draw it anew beneath the page of a bank.
        isPrivate={false}
        style={styles.photo}
      />
    </View>
  );
});
LocationCallout.displayName = 'LocationCallout';

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    box: {
      alignItems: 'flex-end',
      width: 172,
      borderRadius: theme.roundnessBorderRadius,
    },
    photo: {
      width: 172,
      height: 111,
      borderWidth: 1,
      borderColor: theme.color3,
      borderRadius: theme.roundnessBorderRadius,
      backgroundColor: theme.colorBase,
    },
  }),
);
