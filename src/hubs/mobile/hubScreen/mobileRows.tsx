import { BillTile } from 'account/bills/BillTile';
import { ProductSettingsSection } from 'account/productSettings/ProductSettingsEntry';
import { mobile } from 'config/copy/mobile';
import { KOVAV2JourneyTile } from 'content/dynamic/journeyTile/KOVAV2JourneyTile';
import { Pod } from 'content/pod';
import { BillingAccountType } from 'core/gateway/schema';
import { CarouselHeader } from 'design/lists';
import type { Row } from 'design/lists/Rows';
import { LoadingSpinner } from 'design/spinners';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { MoreForYouTile } from 'shop/offers/marketing/MoreForYouTile';
import { DeviceCarousel } from '../handsets/DeviceCarousel';
import { CarouselFallbackCard } from '../sims/CarouselFallbackCard';
import { SimCarousel } from '../sims/SimCarousel';
import { StashpotSection } from '../stashpot/StashpotSection';
import { DaysUntilRefresh } from './DaysUntilRefresh';
import { offerLocations } from './useMobileScreenContent';
import type { MobileScreenData } from './useMobileScreenData';

type Sources = MobileScreenData & {
  canRollStashpot: boolean;
  canViewBill: boolean;
  mayPersonalise: boolean;
  helpJourneyId?: string;
};

const SimsUnavailable = ({ areSimsLoading }: { areSimsLoading: boolean }) => (
  <>
    <CarouselHeader header={mobile.simDataDialCarousel.yourSims} hideCount />
    {areSimsLoading ? (
      <LoadingSpinner />
    ) : (
      <CarouselFallbackCard {...mobile.simDataDialCarousel.fallback} />
    )}
  </>
);

const SettingsEntry = ({ onFocusRefetch }: { onFocusRefetch(): void }) => (
  <Pod podKey=".settings">
    {({ getMediaUrl }) => (
      <ProductSettingsSection
        previousRoute={ScreenNames.MOBILE_SCREEN}
        iconUrl={getMediaUrl('zuviz3.settingsIcon')}
        onFocusRefetch={onFocusRefetch}
        testID="product-settings-utility-tile"
        sectionTestID="outer-view-mobile-product-settings-utility-tile"
      />
    )}
  </Pod>
);

/** Returns everything below the hero, from top to bottom. */
export function getMobileRows({ refetchMobileData, refetchScreenData, ...tab }: Sources): Row[] {
  const { plans, handsets = [], bills, hasEnoughDataToRoll = false } = tab.mobileData ?? {};
  const isUnlimitedOnly = plans?.hasOnlyUnlimitedPlans;
  const canRollData = tab.canRollStashpot && !!plans?.activeLimitedPlans.length;
  const rollFlags = { hasEnoughDataToRoll, canRollData };

  return [
    {
      key: 'stashpot',
      when: tab.stashpotDataRemaining || isUnlimitedOnly,
      element: (
        <StashpotSection
          {...rollFlags}
          stashpotDataRemaining={tab.stashpotDataRemaining}
          isUnlimitedOnly={isUnlimitedOnly}
          onFocusRefetch={refetchMobileData}
        />
      ),
    },
    {
      key: 'handsets',
      when: handsets.length > 0,
      section: { name: sections.mobileDevices, onFocusRefetch: refetchMobileData },
      element: <DeviceCarousel items={handsets} />,
    },
    {
      key: 'countdown',
      when: !isUnlimitedOnly,
      element: <DaysUntilRefresh daysRemaining={tab.stashpotDaysUntilRefresh} />,
    },
    {
      key: 'sims',
      when: true,
      ...(plans
        ? {
            section: { name: sections.yourSims, onFocusRefetch: refetchMobileData },
            element: <SimCarousel {...rollFlags} sims={plans} />,
          }
        : {
            section: { name: sections.mobileError },
            element: <SimsUnavailable areSimsLoading={tab.areSimsLoading} />,
          }),
    },
    {
      key: 'more-for-you',
      startsBelowFold: true,
      when: tab.mayPersonalise,
      section: { name: sections.moreForYou, onFocusRefetch: refetchScreenData },
      element: (
        <MoreForYouTile
          header={mobile.moreForYou}
          items={offerLocations}
          testID="more-for-you-carousel"
        />
      ),
    },
    {
      key: 'bill',
      when: tab.canViewBill && bills && tab.portfolioData,
      section: {
        name: sections.billSummary,
        onFocusRefetch: refetchScreenData,
        testID: 'outer-view-mobile-bill-snippet-utility-tile',
      },
      element: (
        <BillTile
          account={bills}
          portfolio={tab.portfolioData}
          billingAccountType={BillingAccountType.Mobile}
        />
      ),
    },
    {
      key: 'product-settings',
      when: true,
      element: <SettingsEntry onFocusRefetch={refetchMobileData} />,
    },
    {
      key: 'help',
      when: tab.helpJourneyId,
      section: {
        name: sections.helpTile,
        onFocusRefetch: refetchScreenData,
        testID: 'outer-view-mobile-help-tile',
      },
      element: (
        <KOVAV2JourneyTile
          journeyID={tab.helpJourneyId ?? ''}
          heading={mobile.helpAndSupportTile.heading}
          gradient="mobilePrimaryGradient"
          analyticsElement={elements.help}
          testID="mobile-help-tile"
        />
      ),
    },
  ];
}
