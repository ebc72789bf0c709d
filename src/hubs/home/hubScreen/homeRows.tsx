import { KovaEnvironmentVariables } from 'config/settings';
import { Hero } from 'content/hero';
import type { Row } from 'design/lists/Rows';
import { spacingScale } from 'design/theme';
import { ActiveConversationTile } from 'engagement/chat/ActiveConversationTile';
import { TranscommsTags } from 'engagement/push/TranscommsTags';
import { sections } from 'helpers/analyticsKeys';
import { isNotEmpty, isTrue } from 'helpers/values';
import { HomeScreenVipRewardsCarousel } from 'hubs/loyalty/home/HomeScreenVipRewardsCarousel';
import { VipTile } from 'hubs/loyalty/home/VipTile';
import { WelcomeGift } from 'hubs/loyalty/home/WelcomeGift';
import { CustomerOffersCarousel } from 'shop/offers/carousel/CustomerOffersCarousel';
import { CustomerActions } from '../actions/CustomerActions';
import { LabsFeaturesEntry } from '../entries/LabsFeaturesEntry';
import { OrvoProtect } from '../entries/OrvoProtect';
import { CustomerGuidanceCarousel } from '../guidance/rail/CustomerGuidanceCarousel';
import { HomeScreenHeroCarousel } from '../hero/HomeScreenHeroCarousel';
import { CustomerProductsGrid } from '../newProducts/CustomerProductsGrid';
import { OrderTrackingTile } from '../orders/OrderTrackingTile';
import { HomeRecommendation } from '../recommendation/HomeRecommendation';
import { StoryThumbnailCarousel } from '../stories/thumbnails/StoryThumbnailCarousel';
import { HomeTileGrid } from '../tileGrid/HomeTileGrid';
import type { HomeSources } from './useHomeSources';

const gapToHero = { paddingBottom: spacingScale.l };

export const getRowsAboveHero = ({ updatesRail, tileWidth }: HomeSources): Row[] => [
  {
    key: 'updates',
    when: updatesRail.isAboveHero,
    element: (
      <CustomerGuidanceCarousel
        {...updatesRail.props}
        tileWidth={tileWidth}
        isAnimated={false}
        style={gapToHero}
      />
    ),
  },
];

export const getHeroRows = (home: HomeSources): Row[] => [
  {
    key: 'stories',
    when: home.stories.data.length > 0,
    element: <StoryThumbnailCarousel stories={home.stories.data} />,
  },
  {
    key: 'slides',
    when: home.showHeroCarouselViaAdobeTarget,
    element: (
      <HomeScreenHeroCarousel
        isROI={!home.isUKCustomer}
        onSlideListDefined={home.homePageCarouselContent.onSlideListDefined}
      />
    ),
  },
  {
    key: 'hero',
    when: !home.showHeroCarouselViaAdobeTarget,
    element: (
      <Hero
        screen="homescreen"
        heroData={home.homePageHero.data}
        isLoading={home.homePageHero.isLoading}
        heroCustomerId={home.homePageHero.kovaV2HeroKey}
        isPreactiveLumira={home.isLumiraPreactive}
      />
    ),
  },
];

/** Returns everything below the hero, from top to bottom. */
export const getBodyRows = (home: HomeSources): Row[] => [
  {
    key: 'updates',
    when: home.updatesRail.isInBody,
    element: <CustomerGuidanceCarousel {...home.updatesRail.props} tileWidth={home.tileWidth} />,
  },
  { key: 'pushTags', when: true, element: <TranscommsTags /> },
  { key: 'vip', when: home.vipStatus.isVip, element: <VipTile vipInfo={home.loyalty.vipInfo} /> },
  {
    key: 'actions',
    when: isNotEmpty(home.customerActions.data.customerActions),
    section: { name: sections.customerActions, onFocusRefetch: home.profile.refetch },
    element: <CustomerActions actions={home.customerActions.data.customerActions} />,
  },
  { key: 'labs', when: isNotEmpty(home.labsFeatures), element: <LabsFeaturesEntry /> },
  {
    key: 'chat',
    when: home.hasActiveConversation,
    element: <ActiveConversationTile testID="live-person-active-conversation-tile" />,
  },
  { key: 'protect', when: true, element: <OrvoProtect isROI={!home.isUKCustomer} /> },
  { key: 'welcomeGift', when: true, element: <WelcomeGift content={home.welcomeGift.data} /> },
  {
    key: 'orders',
    when: home.orderTracking.enableOrderTrackingTile,
    element: <OrderTrackingTile />,
  },
  {
    key: 'newProducts',
    when: isTrue(KovaEnvironmentVariables.getValue('KOVA_EXPERIMENTAL_FEATURES')),
    element: (
      <CustomerProductsGrid products={home.customerProducts.data} testID="customer-product-grid" />
    ),
  },
  {
    key: 'tiles',
    when: true,
    section: { name: sections.homeTileGrid, onFocusRefetch: home.profile.refetch },
    element: (
      <HomeTileGrid
        userPortfolio={home.products.data?.portfolio ?? home.profile.customer?.portfolio}
        isUserProductsLoading={!home.products.data && !home.profile.customer}
        showRagTile={home.showRagTile}
      />
    ),
  },
  {
    key: 'recommendation',
    startsBelowFold: true,
    when: home.showsRecommendation,
    element: <HomeRecommendation onLoad={home.recommendation.onRecommendationTileLoad} />,
  },
  {
    key: 'offers',
    when: !home.showsRecommendation,
    element: (
      <CustomerOffersCarousel
        marketingOffers={home.marketingOffers.data}
        nowTrendingOffers={home.customerOffersContent.data}
        refetchUpdateProfile={home.profile.refetch}
        tileWidth={home.tileWidth}
      />
    ),
  },
  {
    key: 'rewards',
    when: home.loyalty.maySeeRewards && home.vipRewards.data?.length,
    element: (
      <HomeScreenVipRewardsCarousel
        vipRewards={home.vipRewards.data}
        tierName={home.vipStatus.data?.tier?.name}
        onBrowseAllButtonPress={home.loyalty.openVipTab}
      />
    ),
  },
];
