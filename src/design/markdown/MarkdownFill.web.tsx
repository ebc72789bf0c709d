import { PlatformText } from 'design/text';
import { getTextFill } from 'design/text/getTextFill';
import { leftToRight } from 'design/theme';
import { Markdown } from './Markdown';
import type { MarkdownFillProps } from './MarkdownFill';

export const MarkdownFill = ({ colors, ...markdown }: MarkdownFillProps) => (
  <Markdown
    {...markdown}
    rules={{
      textgroup: (node, texts, _parents, { textgroup }) => (
        <PlatformText key={node.key} style={[textgroup, getTextFill(colors, leftToRight)]}>
          {texts}
        </PlatformText>
      ),
    }}
  />
);
