/*
 * Sets a section's text in bodyBig, with a bottom margin chosen by name and open to change by the
 * caller's style.
 */
import { Typography } from '@/design_system/components';
import type { TypographyProps } from '@/design_system/components/Typography';
import { useTheme } from '@/design_system/theme';

type SectionDescriptionProps = Pick<TypographyProps, 'children' | 'style'> & {
  /** "s" where examples follow. */
  spacingBelow?: 's' | 'l';
};

export const SectionDescription = ({
  children,
  style,
  spacingBelow = 'l',
}: SectionDescriptionProps) => {
  const { theme } = useTheme();
  // Left out, spacingBelow is "l" and gives spacingL.
  const marginBottom = spacingBelow === 's' ? theme.spacingS : theme.spacingL;
  return (
    <Typography type="bodyBig" style={[{ marginBottom }, style]}>
      {children}
    </Typography>
  );
};
