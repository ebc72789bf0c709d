import MaskedView from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'design/gradient';
import { useHasHighContrast } from 'design/text/useHasHighContrast';
import { type GradientColors, leftToRight } from 'design/theme';
import { StyleSheet } from 'react-native';
import { Markdown, type MarkdownProps } from './Markdown';

export type MarkdownFillProps = Pick<
  MarkdownProps,
  'children' | 'additionalStyles' | 'additionalContainerStyles'
> & { colors: GradientColors };

/**
 * Renders text as a mask over a gradient. An invisible copy gives the gradient its size. If the
 * customer has chosen high contrast text, renders the text without the gradient.
 */
export function MarkdownFill({ colors, ...markdown }: MarkdownFillProps) {
  if (useHasHighContrast()) return <Markdown {...markdown} />;
  return (
    <MaskedView maskElement={<Markdown {...markdown} />} style={styles.mask}>
      <LinearGradient colors={colors} {...leftToRight}>
        <Markdown
          {...markdown}
          additionalStyles={[markdown.additionalStyles, styles.unseen]}
          // Screen readers skip the mask, so the copy needs a label.
          accessibilityLabel={markdown.children ?? undefined}
        />
      </LinearGradient>
    </MaskedView>
  );
}

const styles = StyleSheet.create({
  mask: { width: '100%' },
  unseen: { opacity: 0 },
});
