import { Pod } from 'content/pod';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useLocationName } from 'core/dataLayer/useLocationName';
import type { CarouselItem } from 'design/lists';
import { StylableSection } from 'design/press';
import { PromoCarousel, type PromoItem } from 'design/promo';
import { sections } from 'helpers/analyticsKeys';
import { type RefObject, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { type FlatList, View } from 'react-native';
import type { MarketingTileProps } from '../marketing/MarketingTile';
import {
  type CardsByFilter,
  CustomerOffersCarouselState,
  filterLabels,
  type OfferFilter,
  offerFilters,
} from './offerFilters';
import {
  logCustomerOffersCarouselChipPressToQELM,
  logCustomerOffersCarouselChipRenderToQELM,
  logCustomerOffersCarouselTilesRenderingToQELM,
} from './offerLogs';
import { useOfferCards } from './useOfferCards';

type List = FlatList<CarouselItem<PromoItem>>;

type Props = {
  /** Deals selected by personalisation. */
  marketingOffers: readonly MarketingTileProps[];
  /** New offers listed by editors. */
  nowTrendingOffers: readonly MarketingTileProps[];
  refetchUpdateProfile?: () => void;
  tileWidth: number;
  flatListRef?: RefObject<List | null>;
};

const logSection = sections.customerOffersNew;

/** Renders deals and new offers in one carousel, with filter chips if there are both. */
export function CustomerOffersCarousel(props: Props) {
  const { emitEvent } = useDataLayer();
  const location = useLocationName('customerOffersCarousel');
  const ownList = useRef<List>(null);
  const list = props.flatListRef ?? ownList;
  const [filter, setFilter] = useState<OfferFilter>(CustomerOffersCarouselState.ALL);

  const deals = useOfferCards(props.marketingOffers, sections.customerOffersDeals, location);
  const news = useOfferCards(props.nowTrendingOffers, sections.customerOffersNew, location);
  const cards = useMemo(() => ({ all: [...deals, ...news], deals, new: news }), [deals, news]);
  const chips = deals.length > 0 && news.length > 0 ? offerFilters : [];

  const logChips = useEffectEvent((count: number) => {
    if (count > 0)
      logCustomerOffersCarouselChipRenderToQELM(emitEvent, location, count, logSection);
  });
  const logTiles = useEffectEvent((shown: CardsByFilter) =>
    logCustomerOffersCarouselTilesRenderingToQELM(emitEvent, location, shown, logSection),
  );
  useEffect(() => logChips(chips.length), [chips.length]);
  useEffect(() => logTiles(cards), [cards]);

  function selectChip(index: number) {
    setFilter(chips[index] ?? filter);
    logCustomerOffersCarouselChipPressToQELM(emitEvent, location, index, logSection);
    list.current?.scrollToOffset({ offset: 0, animated: true });
  }

  return (
    <StylableSection
      isAnimated
      marginTopSize="l"
      name={sections.customerOffers}
      onFocusRefetch={props.refetchUpdateProfile}
      showGutter
    >
      <View accessibilityRole="toolbar" testID="customer-offers-carousel-container">
        <Pod podKey="zuviz3.homePage.customerOffers">
          {({ getCurrentPod }) => (
            <PromoCarousel
              filterOnPress={selectChip}
              filters={chips.map((chip) => ({ label: filterLabels[chip] }))}
              flatListRef={list}
              header={getCurrentPod()?.heading ?? ''}
              initialFilter={offerFilters.indexOf(filter)}
              items={cards[filter]}
              testID="customer-offers-carousel"
              tileWidth={props.tileWidth}
            />
          )}
        </Pod>
      </View>
    </StylableSection>
  );
}
