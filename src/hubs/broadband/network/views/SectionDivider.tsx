import { useTheme } from 'design/theme';
import { Divider } from 'design/tiles';

/** Separates the hardware details of a page from the list below them. */
export function SectionDivider() {
  const { colors, spacing } = useTheme();
  return (
    <Divider color={colors.grey20} viewStyle={{ marginTop: spacing.s, marginBottom: spacing.l }} />
  );
}
