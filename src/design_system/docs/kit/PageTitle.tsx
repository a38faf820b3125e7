import { Typography, type TypographyProps } from '@/design_system/components/typography';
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
