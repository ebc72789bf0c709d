import { PlatformText } from 'design/text';
import { getTextFill } from 'design/text/getTextFill';
import { leftToRight } from 'design/theme';
import { Markdown } from './Markdown';
import type { MarkdownFillProps } from './MarkdownFill';
import './markdownFill.css';

const marked = { dataSet: { textFill: '' } };

export const MarkdownFill = ({ colors, ...markdown }: MarkdownFillProps) => (
  <Markdown
    {...markdown}
    rules={{
      textgroup: (node, texts, _parents, { textgroup }) => (
        <PlatformText
          key={node.key}
          {...marked}
          style={[textgroup, getTextFill(colors, leftToRight)]}
        >
          {texts}
        </PlatformText>
      ),
    }}
  />
);
