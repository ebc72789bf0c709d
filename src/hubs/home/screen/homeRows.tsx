import { Hero } from 'content/hero';
import type { Row } from 'design/lists/Rows';
import { sections } from 'helpers/analyticsKeys';
import { isNotEmpty } from 'helpers/values';
import { LabsFeaturesEntry } from '../entries/LabsFeaturesEntry';
import { OrvoProtect } from '../entries/OrvoProtect';
import { OrderTrackingTile } from '../orders/OrderTrackingTile';
import { HomeTileGrid } from '../tileGrid/HomeTileGrid';
import type { HomeSources } from './useHomeSources';

export const getHeroRows = (home: HomeSources): Row[] => [
  {
    key: 'hero',
    when: true,
    element: (
      <Hero
        screen="homescreen"
        heroData={home.homePageHero.data}
        heroCustomerId={home.homePageHero.kovaV2HeroKey}
        isPreactiveLumira={home.isLumiraPreactive}
      />
    ),
  },
];

/** Everything below the hero, from top to bottom. */
export const getBodyRows = (home: HomeSources): Row[] => [
  { key: 'labs', when: isNotEmpty(home.labsFeatures), element: <LabsFeaturesEntry /> },
  { key: 'protect', when: true, element: <OrvoProtect isROI={!home.isUKCustomer} /> },
  {
    key: 'orders',
    when: home.orderTracking.enableOrderTrackingTile,
    element: (
      <OrderTrackingTile
        isStale={home.orderTracking.isStale}
        isLoading={home.orderTracking.isLoading}
        refetch={home.orderTracking.refetchOrderTrackingData}
      />
    ),
  },
  {
    key: 'tiles',
    when: true,
    section: { name: sections.homeTileGrid, onFocusRefetch: home.profile.refetch },
    element: (
      <HomeTileGrid
        userPortfolio={home.products.data?.portfolio}
        isUserProductsLoading={home.products.isLoading}
        showRagTile={home.showRagTile}
      />
    ),
  },
];
