import { ChipList } from 'design/choices';
import {
  BasicCarousel,
  CarouselHeader,
  type CarouselItem,
  useCarouselTileWidth,
} from 'design/lists';
import { Section } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import type { Ref } from 'react';
import { type FlatList, type ListRenderItemInfo, View } from 'react-native';
import { PromoCard, type PromoCardProps } from './PromoCard';

/** Presses are tracked under `analyticsSectionName` instead of the surrounding section. */
export type PromoItem = PromoCardProps & { analyticsSectionName?: string };

type Props = {
  header: string;
  items: readonly PromoItem[];
  tileWidth?: number;
  /** How much of the next card is visible at the edge. */
  peekWidth?: number;
  hideCount?: boolean;
  filters?: readonly { label: string }[];
  /** Index of the initially selected filter. */
  initialFilter?: number;
  filterOnPress?: (index: number) => void;
  flatListRef?: Ref<FlatList<CarouselItem<PromoItem>>>;
  /** Prefix for the analytics elements of all cards. */
  analyticsPage?: string;
  testID?: string;
};

export function PromoCarousel({
  header,
  items,
  peekWidth = 0,
  hideCount = false,
  filters = [],
  initialFilter,
  filterOnPress,
  analyticsPage,
  testID,
  ...list
}: Props) {
  const styles = useThemedStyles(createStyles);
  const peek = items.length > 1 ? peekWidth : 0;
  const width = useCarouselTileWidth() - peek;

  function renderCard({ item, index }: ListRenderItemInfo<PromoItem>) {
    const { analyticsSectionName, analyticsElement: element, ...promo } = item;
    const card = (
      <View style={[styles.card, { width }, index === 0 && styles.first]}>
        <PromoCard
          {...promo}
          analyticsElement={element && analyticsPage ? `${analyticsPage}-${element}` : element}
          testID={`promo-card-${index}`}
        />
      </View>
    );
    return analyticsSectionName ? <Section name={analyticsSectionName}>{card}</Section> : card;
  }

  if (items.length === 0) return null;
  return (
    <View accessibilityRole="toolbar" testID={testID}>
      <CarouselHeader header={header} hideCount={hideCount} itemCount={items.length} />
      {filterOnPress && filters.length > 1 && (
        <ChipList
          accessibilityLabel={header}
          initialIndex={initialFilter}
          items={filters}
          onPress={filterOnPress}
          style={styles.chips}
          contentStyle={styles.packed}
          testID="promo-carousel-chip-list"
        />
      )}
      <BasicCarousel
        {...list}
        items={items}
        peekWidth={peek}
        renderItem={renderCard}
        styles={styles.list}
      />
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  chips: { marginTop: spacing.m },
  packed: { justifyContent: 'flex-start' },
  list: { marginHorizontal: -spacing.m },
  card: { marginTop: spacing.m, marginRight: spacing.m, marginBottom: spacing.l },
  first: { marginLeft: spacing.m },
}));
