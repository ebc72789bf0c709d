import { type ChildrenOf, drawChildren } from 'content/page/drawChildren';
import { MissingContent } from 'content/page/MissingContent';
import { Text } from 'design/text';
import { processBlock } from 'helpers/contentTemplates';
import { usePodSection } from './contexts';
import { isRich, RichText, type TextLook } from './RichText';

type Props = TextLook & {
  component: 'heading' | 'sub_heading' | 'body' | 'highlight';
  /** Drawn only in place of a gradient text that was given no gradient. */
  children?: ChildrenOf<string>;
};

/** One text of the section around it. */
export function SectionText({ component, children, ...look }: Props) {
  const { section, key, fieldData, helpers } = usePodSection();
  const texts = { ...helpers.getText(), highlight: section?.highlight?.[0]?.text };
  const text = processBlock(texts[component], section?.cta, section?.media, fieldData);
  const fullKey = section?.key ?? key;

  if (!text) return <MissingContent testID={`${fullKey}.error`} />;
  return isRich(look) ? (
    <RichText
      text={text}
      look={look}
      holderKey={key}
      name={`${fullKey} // ${component}`}
      fallback={drawChildren(children, text)}
    />
  ) : (
    <Text {...look} testID={look.testID ?? `${key}.sectionText`}>
      {text}
    </Text>
  );
}
