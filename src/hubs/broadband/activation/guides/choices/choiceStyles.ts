import { themed } from 'design/theme';

/** Styles for a row of options with equal widths. */
export const createChoiceStyles = themed(({ borders, buttons, colors, shadows, spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.m },
  option: { flex: 1, marginHorizontal: spacing.none },
  chosen: {
    ...borders.radioImageButton,
    ...shadows.tile,
    borderColor: buttons.basic.selected.border,
  },
  other: { ...borders.radioImageButton, borderColor: buttons.basic.unselected.border },
  chosenPicture: { borderColor: colors.iconPrimary },
}));
