import { BillTile } from 'account/bills/BillTile';
import { ProductSettingsEntry } from 'account/productSettings/ProductSettingsEntry';
import { tv } from 'config/copy/tv';
import { KOVAV2JourneyTile } from 'content/dynamic/journeyTile/KOVAV2JourneyTile';
import { BillingAccountType } from 'core/gateway/schema';
import type { Row } from 'design/lists/Rows';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { MarketingCarousel } from 'shop/offers/marketing/MarketingCarousel';
import { ProductCarousel } from './ProductCarousel';
import type { StandardSources } from './useStandardSources';

const { packages, hardware, moreForYou } = tv.carousels;

/** Returns everything below the hero, from top to bottom. */
export const getStandardRows = ({ refetchBills, products, ...tab }: StandardSources): Row[] => [
  {
    key: 'product-settings',
    when: true,
    element: (
      <ProductSettingsEntry
        previousRoute={ScreenNames.TV_SCREEN}
        testID="tv-screen-settings-utility-tile"
      />
    ),
  },
  {
    key: 'bill',
    when: tab.bills,
    section: {
      name: sections.billSummary,
      isAnimated: true,
      onFocusRefetch: refetchBills,
      testID: 'outer-view-bill-snippet-utility-tile',
    },
    element: (
      <BillTile
        account={tab.bills}
        portfolio={tab.portfolio}
        billingAccountType={BillingAccountType.TriplePlay}
      />
    ),
  },
  {
    key: 'packages',
    startsBelowFold: true,
    when: products.packages.length > 0,
    section: { name: sections.yourPackages, isAnimated: true, onFocusRefetch: refetchBills },
    element: (
      <ProductCarousel
        header={packages.heading}
        items={products.packages}
        testID="package-carousel"
      />
    ),
  },
  {
    key: 'hardware',
    when: products.hardware.length > 0,
    section: { name: sections.yourHardware, isAnimated: true },
    element: (
      <ProductCarousel
        header={hardware.heading}
        items={products.hardware}
        testID="hardware-carousel"
      />
    ),
  },
  {
    key: 'more-for-you',
    when: tab.hasOffers,
    section: {
      name: sections.moreForYou,
      isAnimated: true,
      onFocusRefetch: refetchBills,
      testID: 'outer-view-tv-more-for-you-carousel',
    },
    element: (
      <MarketingCarousel
        header={moreForYou.heading}
        items={tab.offers.content}
        testID="tv-more-for-you-carousel"
      />
    ),
  },
  {
    key: 'help',
    when: tab.helpJourney,
    section: {
      name: sections.helpTile,
      isAnimated: true,
      onFocusRefetch: tab.refetchAccount,
      testID: 'outer-view-tv-help-tile',
    },
    element: (
      <KOVAV2JourneyTile
        journeyID={tab.helpJourney ?? ''}
        heading={tv.helpAndSupportTile.heading}
        titleColour="tvPrimary"
        gradient="tvPrimaryGradient"
        analyticsElement={elements.help}
        testID="tv-help-tile"
      />
    ),
  },
];
