import { orvoUIGradients } from 'design/theme';
import { isNotEmpty } from 'helpers/values';
import { type GetPodByKey, getPodWithFallback, ProductType } from '../../catalogue/productKeys';
import { transformMedia } from '../../hero/formattedMedia';
import { transformHeroContents } from '../../hero/heroContents';

const findPod = (name: string, getPodByKey: GetPodByKey, productKey: string) =>
  getPodWithFallback({ basePath: `product-details.${name}`, getPodByKey, productKey });

/** Omits the hero's text, because the page shows it in other sections. */
export function transformHero(getPodByKey: GetPodByKey, productKey: string) {
  const pod = findPod('hero', getPodByKey, productKey);
  const section = pod?.section?.find(({ key }) => key === 'zuviz3') ?? pod;
  const { gradient, logo, media, posterImage } = transformHeroContents(section);
  return { gradient, logo, media, posterImage };
}

export function transformHeadingSection(getPodByKey: GetPodByKey, productKey: string) {
  const pod = findPod('heading-section', getPodByKey, productKey);
  const logo = transformMedia(pod?.media?.[0]).media;
  return { heading: pod?.heading, subHeading: pod?.sub_heading, logo };
}

export function transformDescriptionList(getPodByKey: GetPodByKey, productKey: string) {
  const pod = findPod('whats-included', getPodByKey, productKey);
  const descriptions = (pod?.section ?? []).map((row) => ({
    heading: row.body_text,
    subHeading: row.sub_heading,
    media: transformMedia(row.media?.[0]).media,
    disclaimer: row.disclaimer,
    uid: row._metadata?.uid,
  }));
  const disclaimers = descriptions.map(({ disclaimer }) => disclaimer).filter(isNotEmpty);
  return { heading: pod?.sub_heading ?? '', descriptions, disclaimers };
}

function getRailPodKey(productKey: string) {
  if (productKey === ProductType.ORVO_SPORTS) return 'discovery.sports.rail';
  const key = productKey === ProductType.DISNEY_PLUS_BUNDLED ? ProductType.DISNEY_PLUS : productKey;
  return `my-orvo-tv.product-details.rail.${key}`;
}

export function transformRailCarousel(getPodByKey: GetPodByKey, productKey: string) {
  const pod = getPodByKey(getRailPodKey(productKey), true);
  return {
    heading: pod?.heading ?? '',
    items: (pod?.section ?? []).map(({ heading, sub_heading: description, media }) => {
      const { media: image, logo } = transformMedia(media?.[0]);
      return { heading, description, image, logo };
    }),
    backgroundGradient: orvoUIGradients[pod?.theme?.appearance || 'products.lumira'],
    isPortraitLayout: productKey !== ProductType.ORVO_SPORTS,
  };
}
