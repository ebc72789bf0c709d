import { CarouselHeader } from 'design/lists';
import { Section, StylableSection } from 'design/press';
import { PromoCard } from 'design/promo';
import { themed, useThemedStyles } from 'design/theme';
import { sections, UNTITLED_ANALYTICS_ELEMENT } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import {
  type RewardList,
  useVipRewardItemsAsPromoCarouselItems,
} from './useVipRewardItemsAsPromoCarouselItems';

/** Renders the everyday savings, one below the other. */
export function VipHubRewards({ header, testID, ...list }: RewardList & { header: string }) {
  const styles = useThemedStyles(createStyles);
  const cards = useVipRewardItemsAsPromoCarouselItems({ ...list, testID: sections.vipHubRewards });
  if (cards.length === 0) return null;

  return (
    <View testID={testID}>
      <StylableSection
        name={sections.vipHubRewards}
        isAnimated
        showGutter
        marginTopSize="l"
        style={styles.stack}
      >
        <CarouselHeader header={header} hideCount />
        {cards.map(({ analyticsSectionName = UNTITLED_ANALYTICS_ELEMENT, ...card }) => (
          // The key includes the position, because all rewards without a reference have the same
          // analytics element.
          <Section
            key={`${card.analyticsElement}-${card.analyticsPosition}`}
            name={analyticsSectionName}
          >
            <View>
              <PromoCard {...card} />
            </View>
          </Section>
        ))}
      </StylableSection>
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  stack: { gap: spacing.m, marginBottom: spacing.l },
}));
