import { Pod, type PodProps } from 'content/pod';
import { themed, useThemedStyles } from 'design/theme';

/** A pod as one block of a sales page: within the margins, with even room between its parts. */
export function Block({ style, ...pod }: PodProps) {
  const styles = useThemedStyles(createStyles);
  return <Pod showGutter marginTopSize="2xl" {...pod} style={[styles.block, style]} />;
}

const createStyles = themed(({ spacing }) => ({ block: { gap: spacing.m } }));
