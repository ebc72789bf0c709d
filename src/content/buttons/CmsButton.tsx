import type { FieldData } from 'content/page/CmsPageVariantContext';
import { findByKey } from 'content/page/findContent';
import { MissingContent } from 'content/page/MissingContent';
import { type ChildrenOf, renderChildren } from 'content/page/renderChildren';
import type { ContentCta, ContentMedia } from 'core/content';
import { processBlock } from 'helpers/contentTemplates';
import { toAnalyticsElement } from 'helpers/toAnalyticsElement';
import { isValidElement } from 'react';
import { type ControlProps, CtaControl } from './CtaControl';
import { useCtaPress } from './useCtaPress';
import type { Wiring } from './wiring';

export type CmsButtonProps = ControlProps & {
  /** Its companion, with "#active" behind the key, holds the text of a spinning button. */
  ctaKey: string;
  /** Where the key is looked up. */
  ctas?: readonly ContentCta[];
  /** Fills the media placeholders of the text. */
  media?: readonly ContentMedia[];
  /** Fills the text's placeholders and the link's parameters. */
  fieldData?: FieldData;
  wiring?: Wiring;
  /** Takes over the press, whatever the link says. */
  onPress?: (url: string) => void;
  useTextAsAnalyticsElement?: boolean;
  testID?: string;
  /** Drawn in the control's place, with actions of their own. */
  children?: ChildrenOf<ContentCta>;
};

/** A button or tile whose words and link are the editors'. */
export function CmsButton({
  ctaKey,
  ctas,
  media,
  fieldData,
  wiring,
  onPress,
  useTextAsAnalyticsElement = false,
  testID = ctaKey,
  children,
  ...control
}: CmsButtonProps) {
  const follow = useCtaPress(fieldData, wiring);
  const cta = findByKey(ctas, ctaKey);

  if (!cta) return <MissingContent testID={`${ctaKey}.error`} />;
  if (children) {
    const content = renderChildren(children, cta);
    return isValidElement(content) ? content : null;
  }

  const fill = (written?: ContentCta) => processBlock(written?.text, ctas, media, fieldData);
  const text = fill(cta);
  const analytics = useTextAsAnalyticsElement && { analyticsElement: toAnalyticsElement(text) };

  return (
    <CtaControl
      control={{ ...control, ...analytics }}
      text={text}
      activeText={fill(findByKey(ctas, `${ctaKey}#active`))}
      imageUrl={cta.media?.[0]?.asset?.url}
      onPress={() => (onPress ? onPress(cta.url ?? '') : follow(cta))}
      testID={testID}
    />
  );
}
