import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import picture from '@operator/onboarding.jpg';

import { KeyboardAvoidingViewComponent } from '@/design_system/components/KeyboardAvoidingViewComponent';
import { DesignSystemProvider, themedStyles, useTheme, type Theme } from '@/design_system/theme';
import { ThemeEnum } from '@/platform/backend-client';
import { SafeAreaView } from '@/platform/safe-area';

import { getVeilColour } from './getVeilColour';

/** The frame of all start screens: the operator's picture under a veil that keeps texts readable. */
export const OnboardingScreenContainer = ({ children }: { children?: ReactNode }) => {
  const styles = useStyles();
  const { GradientComponent } = useTheme();
  return (
    <SafeAreaView style={styles.screen}>
      <View style={styles.content}>
        <Image
          source={picture}
          resizeMode="cover"
          style={[StyleSheet.absoluteFill, styles.picture]}
        />
        <View style={[StyleSheet.absoluteFill, styles.veil]} />
        <KeyboardAvoidingViewComponent style={styles.content}>
          <DesignSystemProvider theme={useThemeOnVeil()} GradientComponent={GradientComponent}>
            {children}
          </DesignSystemProvider>
        </KeyboardAvoidingViewComponent>
      </View>
    </SafeAreaView>
  );
};

/** Fields and rows in their usual colour could hardly be seen on the light veil. */
const useThemeOnVeil = themedStyles((theme): Theme =>
  theme.theme === ThemeEnum.LIGHT ? { ...theme, color1: theme.colorBase } : theme,
);

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: theme.colorBase },
    content: { flex: 1 },
    // Browsers would draw it in its own size.
    picture: { width: '100%', height: '100%' },
    veil: { backgroundColor: getVeilColour(theme.theme) },
  }),
);
