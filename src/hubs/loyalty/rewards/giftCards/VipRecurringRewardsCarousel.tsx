import { vip } from 'config/copy/vip';
import type { VipReward } from 'core/loyalty';
import {
  BasicCarousel,
  CarouselHeader,
  type CarouselItem,
  useTileWidthForSnapInterval,
} from 'design/lists';
import { Section, StylableSection } from 'design/press';
import { themed, useIsFontScaled, useThemedStyles, useWindowSize } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { type ListRenderItemInfo, View } from 'react-native';
import { ValidAppActions } from 'webPages/actions/urlAction';
import { useKOVAURLHandler } from 'webPages/actions/useKOVAURLHandler';
import { GiftCard } from './GiftCard';
import { GIFT_CARD_MAX_WIDTH, measureGiftCards } from './measureGiftCards';

type Props = { header: string; items?: readonly VipReward[]; testID: string };

const name = sections.vipRecurringRewards;

/** Renders the recurring rewards as gift cards. */
export function VipRecurringRewardsCarousel({ header, items = [], testID }: Props) {
  const styles = useThemedStyles(createStyles);
  const handleURL = useKOVAURLHandler();
  const { width, numberOfTilesOnDisplay } = measureGiftCards(
    useWindowSize().width,
    useIsFontScaled(),
  );
  const tileWidth = useTileWidthForSnapInterval() / numberOfTilesOnDisplay;

  function renderCard({ item, index }: ListRenderItemInfo<CarouselItem<VipReward>>) {
    if (!item.image?.url || !item.subHeading) return null;
    const open = () =>
      handleURL({
        id: `${name}-tile${index}`,
        type: ValidAppActions.OPEN_IN_APP,
        heading: vip.title,
        url: item.journey.url,
        testID: name,
      });

    return (
      <Section name={item.analyticsSectionName}>
        <View style={[styles.card, { width }, index === 0 && styles.first]}>
          <GiftCard
            imageSrc={item.image.url}
            introText={item.subHeading}
            heading={item.heading}
            maxWidth={GIFT_CARD_MAX_WIDTH}
            accessibilityHint={item.accessibilityHint}
            analyticsElement={item.analyticsElement}
            analyticsPosition={item.analyticsPosition}
            onPress={open}
          />
        </View>
      </Section>
    );
  }

  if (items.length === 0) return null;
  return (
    <StylableSection name={name} isAnimated showGutter marginTopSize="l">
      <View accessibilityRole="toolbar" testID={testID}>
        <CarouselHeader header={header} itemCount={items.length} />
        <BasicCarousel
          items={items}
          renderItem={renderCard}
          styles={styles.list}
          tileWidth={tileWidth}
        />
      </View>
    </StylableSection>
  );
}

const createStyles = themed(({ spacing }) => ({
  list: { marginHorizontal: -spacing.m, marginBottom: -spacing.ml },
  card: { marginTop: spacing.m, marginRight: spacing.m, marginBottom: spacing.l },
  first: { marginLeft: spacing.m },
}));
