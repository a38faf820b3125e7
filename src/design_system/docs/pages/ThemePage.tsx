import { CodeSnippet, PageContainer, PageTitle, SectionDescription, SectionHeading } from '../kit';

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
    <CodeSnippet>{themeCode}</CodeSnippet>
    <SectionHeading>Font Scale Restrictions</SectionHeading>
    <SectionDescription>
      The design system limits font scaling to 1.35, because larger scales can break the consistency
      of layouts and components.
    </SectionDescription>
    <SectionHeading>Defaults</SectionHeading>
    <SectionDescription spacingBelow="s">
      The default light and dark themes are loaded from the design system.
    </SectionDescription>
    <CodeSnippet>{defaultsCode}</CodeSnippet>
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
    <CodeSnippet>{providerCode}</CodeSnippet>
    <SectionHeading>Using the theme in other components</SectionHeading>
    <SectionDescription spacingBelow="s">
      The provider makes the same theme available to components outside the design system. A hook
      takes it out of the context.
    </SectionDescription>
    <CodeSnippet>{hookCode}</CodeSnippet>
  </PageContainer>
);

const themeCode = `
interface CustomisableTheme {
  gradientPrimary: string[];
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
  shadows: {
    shadowPrimary: Shadow;
    shadowSecondary: Shadow;
  };
}

interface Shadow {
  shadowColor: string;
  shadowOffset: { width: number; height: number };
  shadowOpacity: number;
  shadowRadius: number;
  elevation: number;
}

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
`;

const defaultsCode = `
import { THEME_DARK, THEME_LIGHT } from '@/design_system/theme';
`;

const providerCode = `
import { useState } from 'react';
import {
  DesignSystemProvider,
  THEME_CORE,
  THEME_DARK,
  THEME_LIGHT,
} from '@/design_system/theme';
import { GradientView } from '@/platform/drawing';

const App = () => {
  const [palette, setPalette] = useState(THEME_LIGHT);
  const switchTheme = () =>
    setPalette(palette === THEME_LIGHT ? THEME_DARK : THEME_LIGHT);
  return (
    <DesignSystemProvider
      theme={{ ...THEME_CORE, ...palette }}
      GradientComponent={GradientView}
    >
      <Screens onSwitchTheme={switchTheme} />
    </DesignSystemProvider>
  );
};
`;

const hookCode = `
import { useContext } from 'react';
import { DesignSystemContext } from
  '@/design_system/theme/DesignSystemProvider';

const useTheme = () => useContext(DesignSystemContext);

const Spaced = ({ children }) => {
  const { theme } = useTheme();
  return (
    <View style={{ marginBottom: theme.spacingM }}>
      {children}
    </View>
  );
};

const Coloured = () => {
  const { theme, GradientComponent } = useTheme();
  return <GradientComponent colors={theme.gradientPrimary} />;
};
`;
