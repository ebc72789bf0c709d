import { Pod, type PodProps } from 'content/pod';
import { themed, useThemedStyles } from 'design/theme';

/**
 * Renders a content pod as one block of a sales page, with the page's margins and even spacing
 * between its children.
 */
export function Block({ style, ...pod }: PodProps) {
  const styles = useThemedStyles(createStyles);
  return <Pod showGutter marginTopSize="2xl" {...pod} style={[styles.block, style]} />;
}

const createStyles = themed(({ spacing }) => ({ block: { gap: spacing.m } }));
