import type { Theme } from 'design/theme';

/** The box around each thing that can be switched. */
export const framed = ({ borders, colors, spacing }: Theme) => ({
  ...borders.default,
  borderColor: colors.grey20,
  paddingHorizontal: spacing.m,
  backgroundColor: colors.white,
});
