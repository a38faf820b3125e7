import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, Typography } from '@/design_system/components';
import { chevronDownSolid } from '@/design_system/icons';
import { themedStyles, useTheme } from '@/design_system/theme';
import { Animated, useAnimatedStyle, useSharedValue, withTiming } from '@/platform/motion';

const FADE = { duration: 300 };
const SLIDE = 10;

/** When a `ScrollHint` shows: `visibleHeight` of the content can be seen without scrolling. */
export function useScrollHint(visibleHeight: number) {
  const { theme } = useTheme();
  const [contentHeight, setContentHeight] = useState(0);
  const isShown = contentHeight > visibleHeight;
  const opacity = useSharedValue(1);

  const fading = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: SLIDE * (1 - opacity.get()) }],
  }));

  const onContentSizeChange = useCallback(
    (_width: number, height: number) => setContentHeight(height),
    [],
  );
  const onScroll = useCallback(
    (offset: number) => opacity.set(withTiming(offset > theme.spacingM ? 0 : 1, FADE)),
    [opacity, theme.spacingM],
  );

  return { hint: { isShown, fading }, onContentSizeChange, onScroll };
}

type ScrollHintProps = ReturnType<typeof useScrollHint>['hint'] & { style?: StyleProp<ViewStyle> };

/** Says that the content goes on below, until the driver has scrolled. */
export const ScrollHint = ({ isShown, fading, style }: ScrollHintProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    isShown && (
      <Animated.View style={[styles.hint, style, fading]}>
        <Typography type="bodySmall" bold>
          {t('common:scroll-for-more')}
        </Typography>
        <Icon icon={chevronDownSolid} size="XS" />
      </Animated.View>
    )
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ hint: { alignItems: 'center', paddingVertical: theme.spacingXS } }),
);
