import { Markdown, type MarkdownProps } from 'design/markdown/Markdown';
import { GradientText } from 'design/text';
import type { TextProps } from 'design/text/Text';
import { type ComponentProps, type ReactNode, useEffect } from 'react';

type GradientProps = Omit<ComponentProps<typeof GradientText>, 'text'>;
type MarkdownOptions = Omit<MarkdownProps, 'children'>;

type PlainTextOptions = Omit<TextProps, 'children'> & { 'aria-level'?: number };
type MarkdownTextOptions = MarkdownOptions & { type: 'markdown'; markdownProps?: MarkdownOptions };
type GradientTextOptions = Partial<GradientProps> & {
  type: 'gradient';
  gradientProps?: GradientProps;
};

/**
 * The props for plain text in a style of the design system, for Markdown, or for text with a
 * gradient.
 */
export type TextOptions = PlainTextOptions | MarkdownTextOptions | GradientTextOptions;

type Props = {
  text: string;
  options: MarkdownTextOptions | GradientTextOptions;
  /** The key of the surrounding pod or section, as in its context. */
  parentKey: string;
  /** Identifies the text in a warning. */
  name: string;
  /** Rendered instead of text with a gradient, if `gradientProps` is missing. */
  fallback?: ReactNode;
};

export const isRich = (options: TextOptions) =>
  options.type === 'markdown' || options.type === 'gradient';

export function RichText({ text, options, parentKey, name, fallback }: Props) {
  const lacksGradient = options.type === 'gradient' && !options.gradientProps;
  useEffect(() => {
    if (lacksGradient) console.warn(`WARNING: GradientProps missing: ${name}`);
  }, [lacksGradient, name]);

  if (options.type === 'gradient') {
    const { type: _, gradientProps, ...rest } = options;
    return gradientProps ? <GradientText {...gradientProps} {...rest} text={text} /> : fallback;
  }

  const { type: _, markdownProps, testID = `${parentKey}.markdownContainer`, ...rest } = options;
  return (
    <Markdown testID={testID} {...markdownProps} {...rest}>
      {text}
    </Markdown>
  );
}
