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
  /**
   * The button's full key. The content for its loading state has the same key with "#active" at the
   * end.
   */
  ctaKey: string;
  /** The buttons in which `ctaKey` is looked up. */
  ctas?: readonly ContentCta[];
  /** Values for the media placeholders in the button's text. */
  media?: readonly ContentMedia[];
  /** Values for the placeholders in the text and in the parameters of the link. */
  fieldData?: FieldData;
  wiring?: Wiring;
  /** Replaces the default handler, which follows the link. */
  onPress?: (url: string) => void;
  useTextAsAnalyticsElement?: boolean;
  testID?: string;
  /** Rendered instead of the button. A function receives the button's content. */
  children?: ChildrenOf<ContentCta>;
};

/** Renders a button or tile whose text and link come from the content service. */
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
