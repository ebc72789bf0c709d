import { findByKey } from 'content/page/findContent';
import type { ContentPod } from 'core/content';
import type { Portfolio } from 'core/customer';

const prefix = 'zuviz3.fluctuationJourneyModal';

export const keys = {
  header: `${prefix}.header`,
  step: `${prefix}.step`,
  information: `${prefix}.additionalInformation`,
  buttons: `${prefix}.ctas`,
  primaryButton: `${prefix}.ctas.primary`,
};

/** Returns the key of the explanation that fits the customer's products. */
export function getPortfolioKey(portfolio?: Portfolio) {
  if (portfolio?.hasTriplePlay === true) return 'triplePlay';
  if (portfolio?.broadband === true) return 'bb';
  return portfolio?.tv === true ? 'tv' : 'default';
}

/**
 * Returns the explanation's text and icon for this portfolio key. Uses the pod's own text and icon
 * where the variant has none.
 */
export function readVariant(pod: ContentPod, portfolioKey: string) {
  const variant = findByKey(pod.section, `${pod.key}.${portfolioKey}`);
  return {
    title: variant?.heading || pod.heading,
    subTitle: variant?.sub_heading || pod.sub_heading,
    body: variant?.body_text || pod.body_text,
    iconURL: variant?.media?.[0]?.asset?.url || pod.media?.[0]?.asset?.url,
  };
}
