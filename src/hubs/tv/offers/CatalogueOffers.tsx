import { tv } from 'config/copy/tv';
import { Pod } from 'content/pod';
import {
  selectHasLumiraProducts,
  selectNetflixProducts,
  selectShowLevel2Pages,
} from 'core/portfolio/selectors';
import { useAppSelector } from 'core/store';
import { StylableSection, useCheckTarget } from 'design/press';
import { LoadingLayout } from 'design/status';
import { sections } from 'helpers/analyticsKeys';
import { type Ref, useState } from 'react';
import { View } from 'react-native';
import { getTvPlatform } from 'shop/catalogue/tvPlatform';
import { useVendraNavigation } from 'webPages/actions/catalogue/useVendraNavigation';
import { getShopUrl } from '../shared/shopLinks';
import { canOfferNetflix } from './canOfferNetflix';
import { OfferCarousel } from './OfferCarousel';
import { LumiraCard, PodOfferTile } from './PodOfferTile';
import type { OfferItem } from './transformCatalogue';
import type { Offers } from './useFetchOffers';
import { useOffers } from './useOffers';

type Props = {
  offers: Offers;
  isZeltCustomer: boolean;
  isZeltEntryPack: boolean;
  ref: Ref<View>;
};

/** High enough for the spinner. */
const LEAST_HEIGHT = 160;

/** Shows products that the customer could add. */
export function CatalogueOffers({ offers: query, isZeltCustomer, isZeltEntryPack, ref }: Props) {
  const { nav } = useVendraNavigation();
  const checkTarget = useCheckTarget();
  const hasLumira = useAppSelector(selectHasLumiraProducts);
  const mayManage = useAppSelector(selectShowLevel2Pages);
  const heldNetflix = useAppSelector(selectNetflixProducts);
  const { isLoading, ...offers } = useOffers(isZeltCustomer, query);
  const { netflixCardData: netflix, basepackUpgradeData: basePack } = offers;
  // The spinner is as high as the offers that it replaces, so that the page does not jump.
  const [height, setHeight] = useState(0);

  function open({ reference, owned, title, type, analyticsElement }: OfferItem) {
    const url = getShopUrl(type, analyticsElement);
    const { catalogueName } = getTvPlatform(isZeltCustomer);
    const product = { reference, owned, catalogueName, pdpTitle: title };
    nav({ title: tv.title, url, testID: `${reference}-modal`, ...product });
  }

  const promote = (offer: OfferItem) => ({
    analyticsElement: offer.analyticsElement,
    onPress: () => open(offer),
  });

  return (
    <View ref={ref} onLayout={checkTarget} testID="catalogue-offers">
      {isLoading ? (
        <View style={{ height: Math.max(height, LEAST_HEIGHT) }}>
          <View style={{ height: LEAST_HEIGHT }}>
            <LoadingLayout />
          </View>
        </View>
      ) : (
        // While another screen covers this one, the reported height is 0.
        <View
          onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setHeight(layout.height)}
        >
          {!hasLumira && <LumiraCard />}
          {netflix && mayManage && canOfferNetflix(isZeltCustomer, heldNetflix) && (
            <PodOfferTile
              podKey="generic-netflix-offer-tile"
              section={sections.manageNetflix}
              imageKey="netflix-hero"
              logoKey="netflix-thumbnail"
              {...promote(netflix)}
            />
          )}
          {basePack && isZeltEntryPack && (
            <PodOfferTile
              podKey="basepack-upgrade-entry-tile"
              section={sections.basepackUpgradeEntrypoint}
              imageKey="olvani-tv-hero-image"
              logoKey="olvani-tv-multicoloured-icon"
              {...promote(basePack)}
            />
          )}
          {offers.offersCarouselData.length > 0 && (
            <StylableSection
              name={sections.pickedOutForYou}
              marginTopSize="l"
              showGutter
              isAnimated
            >
              <Pod podKey="carousel">
                {({ getText }) => (
                  <OfferCarousel
                    // Shows all offers again if the filters have changed, because the selected one may
                    // be gone.
                    key={offers.filteredChips.map(({ label }) => label).join()}
                    title={getText().heading}
                    header={getText().sub_heading}
                    filters={offers.filteredChips}
                    items={offers.offersCarouselData}
                    onOpen={open}
                    testID="your-packages"
                  />
                )}
              </Pod>
            </StylableSection>
          )}
        </View>
      )}
    </View>
  );
}
