/*
 * Explains theming in prose, with snippets taken from real declarations in the same module. App,
 * Spaced and Coloured are never rendered by the page; they exist to be passed to codeOf, yet they
 * are type-checked like other code. Within them the theme flows from state in App through
 * DesignSystemProvider into the context, and the local useTheme hook reads it back. Importing the
 * module already builds the light and dark themes, before anything renders.
 */
import { useContext, useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { Button } from '@/design_system/components';
import {
  DEFAULT_THEME,
  DesignSystemProvider,
  THEME_DARK,
  THEME_LIGHT,
  themeFactory,
} from '@/design_system/theme';
import { DesignSystemContext } from '@/design_system/theme/DesignSystemProvider';
import { GradientView } from '@/platform/drawing';

import {
  codeOf,
  CodeSnippet,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';

export const ThemePage = () => (
  <PageContainer>
    <PageTitle>Theme</PageTitle>
    <SectionDescription>
      The design system supports light and dark themes by default, with broad customisation. The
      number of themes is not limited: sets of styles can be made on their own and plugged in.
    </SectionDescription>
    <SectionHeading>Theme Properties</SectionHeading>
    <SectionDescription spacingBelow="s">
      A theme&apos;s properties are constants and variables. The constants are the sizes and
      spacings, which can&apos;t be customised, because a change there could break the components.
      The variables are the colours and fonts.
    </SectionDescription>
    <SectionDescription spacingBelow="s">
      The fonts must be loaded in the app already. The design system uses every weight, so the
      app&apos;s font must come in all of them.
    </SectionDescription>
    <CodeSnippet>{codeOf(themeShape)}</CodeSnippet>
    <SectionHeading>Font Scale Restrictions</SectionHeading>
    <SectionDescription>
      The design system limits font scaling to 1.35, because larger scales can break the consistency
      of layouts and components.
    </SectionDescription>
    <SectionHeading>Defaults</SectionHeading>
    <SectionDescription spacingBelow="s">
      The default light and dark themes are loaded from the design system.
    </SectionDescription>
    <CodeSnippet>{codeOf(THEME_DARK, THEME_LIGHT)}</CodeSnippet>
    <SectionHeading>Gradients</SectionHeading>
    <SectionDescription>
      Some components draw gradients in the colours of gradientPrimary, so the app must provide a
      gradient component: a view that takes colors, start and end. The next section shows the
      set-up.
    </SectionDescription>
    <SectionHeading>Providing the Theme</SectionHeading>
    <SectionDescription spacingBelow="s">
      DesignSystemProvider is the context that hands out the theme. Every component of the design
      system must be placed inside it.
    </SectionDescription>
    <CodeSnippet>{codeOf(App)}</CodeSnippet>
    <SectionHeading>Using the theme in other components</SectionHeading>
    <SectionDescription spacingBelow="s">
      The provider makes the same theme available to components outside the design system. A hook
      takes it out of the context.
    </SectionDescription>
    <CodeSnippet>{codeOf(Spaced, Coloured)}</CodeSnippet>
  </PageContainer>
);

/**
 * Declared locally, so it doesn't follow the theme module by itself; its tie to the real theme is
 * the assignment to themeShape.
 */
interface CustomisableTheme {
  gradientPrimary: readonly string[];
  colorPrimary: string;
  colorBase: string;
  color1: string;
  color2: string;
  color3: string;
  colorTextOnPrimary: string;
  colorTextNormal: string;
  colorTextMuted: string;
  colorSuccess: string;
  colorWarning: string;
  colorDanger: string;
  colorInfo: string;
  colorSuccess30: string;
  colorWarning30: string;
  colorDanger30: string;
  colorInfo30: string;
  fonts: {
    fontFamilyRegular: string;
    fontFamilyMedium: string;
    fontFamilySemiBold: string;
    fontFamilyBold: string;
    fontFamilyExtraBold: string;
  };
  /**
   * Both shadows are optional, so a theme may leave them out and a reader must cope with
   * undefined. In a React Native style array an undefined entry is simply skipped.
   */
  shadows: {
    shadowPrimary?: Shadow;
    shadowSecondary?: Shadow;
  };
}

/**
 * React Native splits shadows by platform: offset, opacity and radius take effect on iOS, while
 * Android draws its shadow from elevation. A theme has to fill in both kinds to look raised on
 * both.
 */
interface Shadow {
  shadowColor: string;
  shadowOffset: { width: number; height: number };
  shadowOpacity: number;
  shadowRadius: number;
  elevation: number;
}

/**
 * Sizes and spacings are numbers, which React Native reads as density-independent pixels. The
 * overlay colour is the only string, and it sits here rather than among the customisable colours.
 */
interface ThemeConstants {
  componentSizeXS: number;
  componentSizeS: number;
  componentSizeM: number;
  componentSizeL: number;
  spacingItemsGroup: number;
  spacingXS: number;
  spacingS: number;
  spacingM: number;
  spacingL: number;
  maxFontSizeScale: number;
  roundnessBorderRadius: number;
  overlayBackgroundColor: string;
}

/**
 * Interfaces vanish at run time, so codeOf needs a value to receive, and this constant is it. The
 * annotation also makes the compiler check DEFAULT_THEME: a missing or wrongly typed property
 * fails the build, while an extra one passes.
 */
const themeShape: CustomisableTheme & ThemeConstants = DEFAULT_THEME;

/**
 * Created once at module level because App compares themes by reference; objects built anew on
 * each render could fail the test against `light`.
 */
const light = themeFactory({ theme: 'LIGHT' });
const dark = themeFactory({ theme: 'DARK' });

const App = () => {
  const [theme, setTheme] = useState(light);
  // Starting from light, the first press selects dark and the second returns to light. Any theme
  // other than `light` itself also leads back to light.
  const switchTheme = () => setTheme(theme === light ? dark : light);
  return (
    <DesignSystemProvider theme={theme} GradientComponent={GradientView}>
      <Button onPress={switchTheme}>Switch theme</Button>
    </DesignSystemProvider>
  );
};

/**
 * Returns the whole context value, not just the theme, which is why callers destructure it and
 * Coloured can take GradientComponent from the same call.
 */
const useTheme = () => useContext(DesignSystemContext);

const Spaced = ({ children }: { children: ReactNode }) => {
  const { theme } = useTheme();
  return <View style={{ marginBottom: theme.spacingM }}>{children}</View>;
};

const Coloured = () => {
  // The fallback to View applies only when GradientComponent is undefined, not when it is null.
  // View doesn't know `colors`, so the result is then a box 44 high without a gradient.
  const { theme, GradientComponent = View } = useTheme();
  return <GradientComponent colors={theme.gradientPrimary} style={{ height: 44 }} />;
};
