import { useTheme } from 'design/theme';
import { Divider } from 'design/tiles';

/** The line between a page's hardware details and the list below them. */
export function SectionDivider() {
  const { colors, spacing } = useTheme();
  return (
    <Divider color={colors.grey20} viewStyle={{ marginTop: spacing.s, marginBottom: spacing.l }} />
  );
}
