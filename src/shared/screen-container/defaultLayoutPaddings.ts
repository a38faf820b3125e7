import type { Theme } from '@/design_system/theme';

/** The room that every screen leaves around its content. */
export const defaultLayoutPaddings = ({ spacingS, spacingM }: Theme) => ({
  paddingHorizontal: spacingS,
  paddingTop: spacingS,
  paddingBottom: spacingM,
});
