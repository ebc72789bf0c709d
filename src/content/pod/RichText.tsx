import { Markdown, type MarkdownProps } from 'design/markdown/Markdown';
import { GradientText } from 'design/text';
import type { TextProps } from 'design/text/Text';
import { type ComponentProps, type ReactNode, useEffect } from 'react';

type GradientProps = Omit<ComponentProps<typeof GradientText>, 'text'>;
type MarkdownOptions = Omit<MarkdownProps, 'children'>;

type PlainLook = Omit<TextProps, 'children'> & { 'aria-level'?: number };
type MarkdownLook = MarkdownOptions & { type: 'markdown'; markdownProps?: MarkdownOptions };
type GradientLook = Partial<GradientProps> & { type: 'gradient'; gradientProps?: GradientProps };

/** A variant of the design system, markdown or a gradient: each with the properties it knows. */
export type TextLook = PlainLook | MarkdownLook | GradientLook;

type Props = {
  text: string;
  look: MarkdownLook | GradientLook;
  /** The key of the pod or section, as its context holds it. */
  holderKey: string;
  /** Names the text in a warning. */
  name: string;
  /** Takes the place of a gradient text that was given no gradient. */
  fallback?: ReactNode;
};

export const isRich = (look: TextLook) => look.type === 'markdown' || look.type === 'gradient';

export function RichText({ text, look, holderKey, name, fallback }: Props) {
  const lacksGradient = look.type === 'gradient' && !look.gradientProps;
  useEffect(() => {
    if (lacksGradient) console.warn(`WARNING: GradientProps missing: ${name}`);
  }, [lacksGradient, name]);

  if (look.type === 'gradient') {
    const { type: _, gradientProps, ...rest } = look;
    return gradientProps ? <GradientText {...gradientProps} {...rest} text={text} /> : fallback;
  }

  const { type: _, markdownProps, testID = `${holderKey}.markdownContainer`, ...rest } = look;
  return (
    <Markdown testID={testID} {...markdownProps} {...rest}>
      {text}
    </Markdown>
  );
}
