import { useTileWidthForSnapInterval } from 'design/lists';
import { StylableSection } from 'design/press';
import { PromoCarousel } from 'design/promo';
import { useIsFontScaled, useTheme } from 'design/theme';
import {
  type RewardList,
  useVipRewardItemsAsPromoCarouselItems,
} from './useVipRewardItemsAsPromoCarouselItems';

type Props = RewardList & {
  header: string;
  hideCount?: boolean;
  /** The prefix for the analytics element of every card. */
  analyticsPage?: string;
};

export function VipRewardsCarousel({ items, gradientTier, testID, ...carousel }: Props) {
  const { spacing } = useTheme();
  // With very large text, the cards are wider and less of the next card is visible, because words
  // would break on a narrower card.
  const peekWidth = useIsFontScaled('extraLarge') ? spacing.s : spacing['4xl'];
  const tileWidth = useTileWidthForSnapInterval();
  const cards = useVipRewardItemsAsPromoCarouselItems({ items, gradientTier, testID });
  if (cards.length === 0) return null;

  return (
    <StylableSection name={testID} isAnimated showGutter marginTopSize="l">
      <PromoCarousel
        {...carousel}
        items={cards}
        tileWidth={tileWidth}
        peekWidth={peekWidth}
        testID={testID}
      />
    </StylableSection>
  );
}
