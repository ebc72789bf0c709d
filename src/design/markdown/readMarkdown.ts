import { type ASTNode, createMarkdownIt, parser } from '@ronradtke/react-native-markdown-display';

export const markdownIt = createMarkdownIt();

/** Parses markdown. Links that would run a script remain plain text. */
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
