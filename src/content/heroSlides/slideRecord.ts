import { components } from 'config/copy/components';
import type { ContentPod, ContentPodPrice } from 'core/content';
import {
  getPriceAccessibilityLabel,
  type PriceTexts,
} from 'design/price/getPriceAccessibilityLabel';
import { formatStringForAdobeAnalytics } from 'helpers/formatStringForAdobeAnalytics';

/** The content and link of a slide, from the content service or from another source. */
export type HeroSlideRecord = {
  heading?: string;
  /** The text, as Markdown. */
  body?: string;
  imageUrl?: string;
  blurHash?: string;
  ctaText?: string;
  ctaLink?: string;
  /** The title of the web page that the slide opens. */
  title?: string;
  priceDetails?: PriceTexts;
  accessibilityLabel?: string;
  analyticsElement?: string;
  analyticsSectionName?: string;
  analyticsPosition?: number;
};

type SlidePosition = { slideCount: number; slideIndex: number };

const toText = (field: unknown) => (typeof field === 'string' ? field.trim() : '');

const nameByTitle = ({ title }: ContentPod) => formatStringForAdobeAnalytics(toText(title));

export type SlideAnalytics = {
  getAnalyticsElement?: (pod: ContentPod) => string;
  analyticsSectionName: string;
};

/**
 * Converts a pod to a slide. Returns undefined if the heading, the body or the image is missing.
 */
export function getHeroSlideFromCmsPod({
  pod,
  getAnalyticsElement = nameByTitle,
  analyticsSectionName,
  ...position
}: { pod: ContentPod } & SlidePosition & SlideAnalytics): HeroSlideRecord | undefined {
  const [cta, media, price] = [pod.cta?.[0], pod.media?.[0], pod.product_price?.[0]] as const;
  const slide = {
    heading: toText(pod.heading),
    body: toText(pod.body_text) || toText(pod.sub_heading),
    imageUrl: toText(media?.asset?.url),
    blurHash: media?.asset_blurhash?.blurHash,
    ctaText: toText(cta?.text) || undefined,
    ctaLink: toText(cta?.url) || undefined,
    priceDetails: price && getPriceDetails(price),
  };
  if (!slide.heading || !slide.body || !slide.imageUrl) return undefined;

  return {
    ...slide,
    accessibilityLabel: getHeroSlideAccessibilityLabel({ ...slide, ...position }),
    analyticsElement: getAnalyticsElement(pod),
    analyticsSectionName,
  };
}

const getPriceDetails = ({ recurring, negative }: ContentPodPrice): PriceTexts => ({
  price: recurring?.zero_cost,
  strikethroughPrice: negative?.recurring?.zero_cost || undefined,
  prefix: recurring?.prefix || undefined,
  suffix: recurring?.suffix || undefined,
  disclaimer: recurring?.disclaimer || undefined,
});

/**
 * Returns the slide's position for screen readers, or an empty string if there is only one slide.
 */
export const describePosition = ({ slideIndex, slideCount }: SlidePosition) =>
  slideCount > 1 ? components.genericCarousel.itemCountText(slideIndex, slideCount) : '';

/**
 * Returns the content of the slide as sentences for screen readers, without the asterisks of
 * Markdown.
 */
export function getHeroSlideAccessibilityLabel(slide: HeroSlideRecord & SlidePosition) {
  const { heading, body, ctaText, priceDetails } = slide;
  const { disclaimer, ...price } = priceDetails ?? {};
  const position = describePosition(slide);

  return [heading, body, getPriceAccessibilityLabel(price).trim(), disclaimer, ctaText, position]
    .flatMap((part) => (part ? part.replaceAll('*', '') : []))
    .map((part) => (part.endsWith('.') ? part : `${part}.`))
    .join(' ');
}
