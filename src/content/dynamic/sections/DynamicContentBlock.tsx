import { GradientMarkdown, Markdown } from 'design/markdown';
import { StyleSheet } from 'react-native';
import { BlockView } from './BlockView';
import { getLabelStyle } from './labelStyle';
import type { LabelBlock } from './section';

export function DynamicContentBlock({ section }: { section: LabelBlock }) {
  const { textStyle, blockAlignment, gradient } = getLabelStyle(section);
  const uid = section._metadata?.uid;

  return (
    <BlockView block={section} style={{ alignItems: blockAlignment }}>
      {gradient ? (
        <GradientMarkdown
          text={section.text}
          gradientStyle={gradient}
          style={styles.text}
          markdownStyles={textStyle}
          markdownContainerStyles={styles.text}
          accessible
          isPII
          testID={`${uid}-gradient-text`}
        />
      ) : (
        <Markdown
          additionalStyles={textStyle}
          additionalContainerStyles={styles.text}
          isPII
          testID={`${uid}-markdown-text`}
        >
          {section.text}
        </Markdown>
      )}
    </BlockView>
  );
}

const styles = StyleSheet.create({ text: { margin: 0, maxWidth: '100%' } });
