import type { ContentPod } from 'core/content';
import { PromoCard } from 'design/promo/PromoCard';
import { elements } from 'helpers/analyticsKeys';
import { useKOVAURLHandler } from 'webPages/actions/useKOVAURLHandler';
import { SMART_HOME_MANAGEMENT_PROMO_CARD_POD_KEY } from '../shared/contentKeys';
import { getPictureUrl, getPress, type UrlHandler } from '../shared/readContent';
import { useRequiredPod } from '../shared/useRequiredPod';

export function SmartHomePromoCard() {
  const urlHandler = useKOVAURLHandler();
  const pod = useRequiredPod(SMART_HOME_MANAGEMENT_PROMO_CARD_POD_KEY);
  return pod && <PromoCard {...transformPromoCard(pod, urlHandler)} />;
}

function transformPromoCard(pod: ContentPod, urlHandler: UrlHandler) {
  const { heading: title = '', sub_heading: subtitle = '' } = pod;
  return {
    title,
    subtitle,
    imageSrc: getPictureUrl(pod),
    onPress: getPress(pod, urlHandler),
    accessibilityLabel: `${title}. ${subtitle}`.trim(),
    analyticsElement: elements.promoCard,
  };
}
