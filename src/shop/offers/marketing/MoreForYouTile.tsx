import { MarketingCarousel, type MarketingCarouselProps } from './MarketingCarousel';
import { useMarketingOffers } from './useMarketingOffers';

type Props = Omit<MarketingCarouselProps, 'items'> & {
  /** Personalisation locations whose offers are shown. */
  items: readonly string[];
};

export function MoreForYouTile({ items, voiceOverOff = false, ...carousel }: Props) {
  const { content, isLoading } = useMarketingOffers(items);
  if (isLoading || items.length === 0) return null;
  return <MarketingCarousel {...carousel} items={content} voiceOverOff={voiceOverOff} />;
}
