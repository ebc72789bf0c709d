/*
 * Picks one text of the surrounding section, passes it through processBlock with the section's
 * buttons and media, and renders it as design system text or through RichText. An empty result
 * renders MissingContent instead.
 */
import { MissingContent } from 'content/page/MissingContent';
import { type ChildrenOf, renderChildren } from 'content/page/renderChildren';
import { Text } from 'design/text';
import { processBlock } from 'helpers/contentTemplates';
import { usePodSection } from './contexts';
import { isRich, RichText, type TextOptions } from './RichText';

type Props = TextOptions & {
  component: 'heading' | 'sub_heading' | 'body' | 'highlight';
  /** Only rendered instead of text with a gradient, if `gradientProps` is missing. */
  children?: ChildrenOf<string>;
};

/** Renders the heading, body or another text field of the surrounding section. */
export function SectionText({ component, children, ...options }: Props) {
  const { section, key, fieldData, helpers } = usePodSection();
  // The section helpers have no highlight, so it is added from the first highlight entry.
  const texts = { ...helpers.getText(), highlight: section?.highlight?.[0]?.text };
  const text = processBlock(texts[component], section?.cta, section?.media, fieldData);
  // The context's key can be relative, such as ".intro", so the section's own key is preferred for
  // errors and warnings.
  const fullKey = section?.key ?? key;

  if (!text) return <MissingContent testID={`${fullKey}.error`} />;
  return isRich(options) ? (
    <RichText
      text={text}
      options={options}
      parentKey={key}
      name={`${fullKey} // ${component}`}
      fallback={renderChildren(children, text)}
    />
  ) : (
    <Text {...options} testID={options.testID ?? `${key}.sectionText`}>
      {text}
    </Text>
  );
}
