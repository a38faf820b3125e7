import { memo, useMemo, type ComponentProps } from 'react';
import { useWindowDimensions, View, type ViewProps } from 'react-native';

import { textSide, useTheme, type Theme } from '@/design_system/theme';
import { ThemeEnum } from '@/platform/backend-client';
import { HtmlText } from '@/platform/html-text';

import { openURL } from './openURL';

interface HtmlRendererProps {
  source: { html: string };
  /** Of the view around it. */
  containerProps?: ViewProps;
  /** Goes over the theme's own text style. */
  baseStyle?: ComponentProps<typeof HtmlText>['style'];
}

/** A short HTML text of the operator, in the app's own looks. */
export const HtmlRenderer = memo(function Renderer({
  source,
  containerProps,
  baseStyle,
}: HtmlRendererProps) {
  const { theme } = useTheme();
  const { width } = useWindowDimensions();
  const looks = useMemo(() => getLooks(theme, baseStyle), [theme, baseStyle]);
  return (
    <View {...containerProps}>
      <HtmlText {...looks} html={source.html} width={width} onLink={openLink} />
    </View>
  );
});

const openLink = (address: string) => void openURL(address).catch(() => {});

/** Operators choose them for white paper: their black can't be read in the dark. */
const COLOURS: ComponentProps<typeof HtmlText>['ignoredStyles'] = ['color', 'backgroundColor'];

function getLooks(
  { theme, colorPrimary, colorTextNormal, fonts, spacingXS }: Theme,
  baseStyle: HtmlRendererProps['baseStyle'],
) {
  const { fontFamilyBold, fontFamilyRegular } = fonts;
  // The bold letters are a family of their own: a weight would thicken them once more.
  const bold = { fontFamily: fontFamilyBold, fontWeight: 'normal' } as const;
  return {
    style: {
      color: colorTextNormal,
      fontFamily: fontFamilyRegular,
      textAlign: textSide.start,
      ...baseStyle,
    },
    ignoredStyles: theme === ThemeEnum.DARK ? COLOURS : [],
    fonts: [fontFamilyRegular, fontFamilyBold],
    tagStyles: {
      p: { marginTop: 0, marginBottom: spacingXS },
      a: { color: colorPrimary, textDecorationColor: colorPrimary },
      ...Object.fromEntries(['b', 'strong', 'h1', 'h2', 'h3', 'h4'].map((tag) => [tag, bold])),
    },
  };
}
