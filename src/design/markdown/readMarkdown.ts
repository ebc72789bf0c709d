import { type ASTNode, createMarkdownIt, parser } from '@ronradtke/react-native-markdown-display';

export const markdownIt = createMarkdownIt();

/** The parts of a text. Links that would run a script stay plain text. */
export function readMarkdown(text: string) {
  let parts: ASTNode[] = [];
  parser(
    text,
    (found) => {
      parts = found;
      return null;
    },
    markdownIt,
  );
  return parts;
}
