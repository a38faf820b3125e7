/*
 * Sets a page's title in the h1 style with the theme's spacing below; the caller's style comes
 * last and can change that margin.
 */
import { Typography } from '@/design_system/components';
import type { TypographyProps } from '@/design_system/components/Typography';
import { useTheme } from '@/design_system/theme';

type PageTitleProps = Pick<TypographyProps, 'children' | 'style'>;

export const PageTitle = ({ children, style }: PageTitleProps) => {
  const { theme } = useTheme();
  return (
    <Typography type="h1" style={[{ marginBottom: theme.spacingS }, style]}>
      {children}
    </Typography>
  );
};
