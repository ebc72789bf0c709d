import { themed, useThemedStyles } from 'design/theme';

/** Props for the text that is the heading of a part of the page. */
export const asHeading = { accessibilityRole: 'header', 'aria-level': 2 } as const;

const createStyles = themed(({ shadows, spacing, textVariants }) => ({
  /** Stacks elements vertically, within the page's margins. */
  column: { gap: spacing.m, marginTop: spacing.l, marginHorizontal: spacing.l },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m },
  rest: { flex: 1 },
  icon: { width: spacing['3xl'], height: spacing['3xl'] },
  /** Raises the icon of a pack. */
  raised: { ...shadows.packageItemLogo, borderRadius: spacing.xs },
  markdown: { ...textVariants.body2, marginTop: 0, marginBottom: 0 },
  flush: { margin: 0 },
}));

/** Returns the styles that all sales pages share. */
export const useSalesStyles = () => useThemedStyles(createStyles);
