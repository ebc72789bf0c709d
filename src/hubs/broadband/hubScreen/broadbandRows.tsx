import { BillTile } from 'account/bills/BillTile';
import { ProductSettingsEntry } from 'account/productSettings/ProductSettingsEntry';
import { ServiceCheckerTile } from 'account/serviceStatus/ServiceCheckerTile';
import { broadbandHub } from 'config/copy/broadband';
import { BillingAccountType, SalesChannel } from 'core/gateway/schema';
import type { Row } from 'design/lists/Rows';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { MoreForYouTile } from 'shop/offers/marketing/MoreForYouTile';
import { ProductRecommendation } from 'shop/recommendation/ProductRecommendation';
import { RECOMMENDATION_CONTEXT } from 'shop/recommendation/recommendationContexts';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import { FeatureOnboardingTile } from '../activation/checklist/FeatureOnboardingTile';
import { HubActivationTile } from '../activation/HubActivationTile';
import { BroadbandPackagePlaybackTile } from '../package/BroadbandPackagePlaybackTile';
import { HelpAndSupport } from './sections/HelpAndSupport';
import { HomeWifiTiles } from './sections/HomeWifiTiles';
import { HubOnboardingEntry } from './sections/HubOnboardingEntry';
import type { BroadbandSources } from './useBroadbandSources';

const offerLocations = [adobeTargetLocations.broadbandOffers];

/** Returns everything below the hero, from top to bottom. */
export const getBroadbandRows = ({ refetchAccount, ...tab }: BroadbandSources): Row[] => [
  { key: 'set-up', when: tab.hasHubToSetUp, element: <HubOnboardingEntry /> },
  { key: 'first-steps', when: tab.showFeatureOnboarding, element: <FeatureOnboardingTile /> },
  { key: 'activation', when: tab.isCorvaneCustomer, element: <HubActivationTile /> },
  {
    key: 'service-status',
    when: true,
    element: <ServiceCheckerTile gradientStyle="bbPrimaryGradient" showGutter marginTopSize="l" />,
  },
  { key: 'home-wifi', when: tab.isCorvaneCustomer, element: <HomeWifiTiles /> },
  {
    key: 'package',
    startsBelowFold: true,
    when: true,
    element: <BroadbandPackagePlaybackTile />,
  },
  {
    key: 'bill',
    when: tab.bills && tab.profile,
    section: { name: sections.billSummary, isAnimated: true, onFocusRefetch: refetchAccount },
    element: (
      <BillTile
        account={tab.bills}
        portfolio={tab.profile}
        billingAccountType={BillingAccountType.TriplePlay}
      />
    ),
  },
  {
    key: 'product-settings',
    when: true,
    element: (
      <ProductSettingsEntry
        previousRoute={ScreenNames.BROADBAND_HUB_SCREEN}
        onFocusRefetch={refetchAccount}
      />
    ),
  },
  {
    key: 'recommendation',
    when: tab.hasRecommendation,
    section: {
      name: sections.nbaBroadbandExisting,
      isAnimated: true,
      showGutter: false,
      marginTopSize: 'none',
    },
    element: (
      <ProductRecommendation
        analyticsSection={sections.nbaBroadbandExisting}
        optionalLinkAnalyticsElement={elements.nbaBroadbandExistingOptionalLink}
        channel={SalesChannel.Orvoapp}
        context={RECOMMENDATION_CONTEXT.EXISTING_BB_DEALS}
        onLoad={tab.recommendation.onRecommendationTileLoad}
        testID="broadband-recommendation"
      />
    ),
  },
  {
    key: 'more-for-you',
    when: !tab.hasRecommendation && tab.hasOffers,
    section: { name: sections.moreForYou, isAnimated: true, onFocusRefetch: refetchAccount },
    element: (
      <MoreForYouTile
        header={broadbandHub.carousels.moreForYou}
        items={offerLocations}
        testID="more-for-you"
      />
    ),
  },
  {
    key: 'help',
    when: true,
    element: <HelpAndSupport onFocusRefetch={refetchAccount} />,
  },
];
