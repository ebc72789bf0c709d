import { ChipList } from 'design/choices';
import { BasicCarousel, CarouselHeader, useCarouselTileWidth } from 'design/lists';
import { Section, useSectionCtx } from 'design/press';
import { GradientText } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { useState } from 'react';
import { View } from 'react-native';
import { OfferTile } from 'shop/catalogue/OfferTile';
import type { OfferItem } from './transformCatalogue';

type Props = {
  title: string;
  header: string;
  /** The first filter shows all items. */
  filters: readonly { label: string }[];
  items: readonly OfferItem[];
  onOpen(offer: OfferItem): void;
  testID: string;
};

export function OfferCarousel({ title, header, filters, items, onOpen, testID }: Props) {
  const styles = useThemedStyles(createStyles);
  const width = useCarouselTileWidth();
  const { section = 'offer-carousel' } = useSectionCtx();
  const [chip, setChip] = useState(0);
  const shown = chip === 0 ? items : items.filter(({ type }) => type === filters[chip]?.label);

  return (
    <View accessibilityRole="toolbar" style={styles.block} testID={testID}>
      <GradientText
        text={title}
        textType="heading1"
        textAlign="center"
        gradientStyle="tvPrimaryGradient"
        testID={`${testID}-title`}
      />
      <CarouselHeader header={header} itemCount={shown.length} />
      <Section name={`${section}-nav`}>
        <ChipList
          accessibilityLabel={header}
          items={filters}
          onPress={setChip}
          style={styles.toEdges}
          contentStyle={styles.chips}
        />
      </Section>
      <BasicCarousel
        // Remounts the carousel when the filter changes, so that it starts at the first tile.
        key={chip}
        items={shown}
        styles={styles.toEdges}
        renderItem={({ item, index }) => (
          <View style={[styles.tile, { width }, index === 0 && styles.first]}>
            <OfferTile {...item} onPress={() => onOpen(item)} fullHeight />
          </View>
        )}
      />
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  block: { gap: spacing.m },
  chips: { justifyContent: 'flex-start', gap: spacing.s, paddingHorizontal: spacing.l },
  toEdges: { marginHorizontal: -spacing.l },
  tile: { marginTop: spacing.xs, marginRight: spacing.sm, marginBottom: spacing.s },
  first: { marginLeft: spacing.l },
}));
