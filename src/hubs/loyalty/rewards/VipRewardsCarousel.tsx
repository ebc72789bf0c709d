import { useTileWidthForSnapInterval } from 'design/lists';
import { StylableSection } from 'design/press';
import { PromoCarousel } from 'design/promo';
import { useTheme } from 'design/theme';
import {
  type RewardList,
  useVipRewardItemsAsPromoCarouselItems,
} from './useVipRewardItemsAsPromoCarouselItems';

type Props = RewardList & {
  header: string;
  hideCount?: boolean;
  /** Begins the analytics element of every card. */
  analyticsPage?: string;
};

export function VipRewardsCarousel({ items, gradientTier, testID, ...carousel }: Props) {
  const { spacing } = useTheme();
  const tileWidth = useTileWidthForSnapInterval();
  const cards = useVipRewardItemsAsPromoCarouselItems({ items, gradientTier, testID });
  if (cards.length === 0) return null;

  return (
    <StylableSection name={testID} isAnimated showGutter marginTopSize="l">
      <PromoCarousel
        {...carousel}
        items={cards}
        tileWidth={tileWidth}
        peekWidth={spacing['4xl']}
        testID={testID}
      />
    </StylableSection>
  );
}
