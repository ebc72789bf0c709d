import { themed, useThemedStyles } from 'design/theme';

/** For a text that heads a part of a page. */
export const asHeading = { accessibilityRole: 'header', 'aria-level': 2 } as const;

const createStyles = themed(({ spacing, textVariants }) => ({
  /** Pieces one beneath the other, within the page's margins. */
  column: { gap: spacing.m, marginTop: spacing.l, marginHorizontal: spacing.l },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m },
  rest: { flex: 1 },
  icon: { width: spacing['3xl'], height: spacing['3xl'] },
  markdown: { ...textVariants.body2, marginTop: 0, marginBottom: 0 },
  flush: { margin: 0 },
}));

/** What makes the sales pages look like one family. */
export const useSalesStyles = () => useThemedStyles(createStyles);
