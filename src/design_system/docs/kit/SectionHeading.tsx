/*
 * Draws an h2 Typography with theme-based space below it; the caller's style comes last in the
 * array, so its own marginBottom would win.
 */
import { Typography } from '@/design_system/components';
import type { TypographyProps } from '@/design_system/components/Typography';
import { useTheme } from '@/design_system/theme';

type SectionHeadingProps = Pick<TypographyProps, 'children' | 'style'>;

export const SectionHeading = ({ children, style }: SectionHeadingProps) => {
  const { theme } = useTheme();
  return (
    <Typography type="h2" style={[{ marginBottom: theme.spacingXS }, style]}>
      {children}
    </Typography>
  );
};
