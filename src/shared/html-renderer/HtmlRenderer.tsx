import { memo, type ComponentProps } from 'react';
import { useWindowDimensions, View, type ViewProps } from 'react-native';

import { useTheme } from '@/design_system/theme';
import { HtmlText } from '@/platform/html-text';
import { openURL } from '@/shared/download/openURL';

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
  return (
    <View {...containerProps}>
      <HtmlText
        html={source.html}
        width={width}
        style={{
          color: theme.colorTextNormal,
          fontFamily: theme.fonts.fontFamilyRegular,
          ...baseStyle,
        }}
        onLink={(address) => void openURL(address).catch(() => {})}
      />
    </View>
  );
});
