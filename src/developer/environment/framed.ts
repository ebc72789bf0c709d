import type { Theme } from 'design/theme';

/** The frame around each switchable item. */
export const framed = ({ borders, colors, spacing }: Theme) => ({
  ...borders.default,
  borderColor: colors.grey20,
  paddingHorizontal: spacing.m,
  backgroundColor: colors.white,
});
