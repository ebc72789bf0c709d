import { useHeroContent } from 'content/hero/useHeroContent';
import { useContentStackPageVariant } from 'content/queries';
import type { Customer, Portfolio } from 'core/customer';
import { ProductCardState } from 'core/products';
import { ScreenRegistry } from 'helpers/screens';
import { useWelcomeGift } from 'hubs/loyalty/home/useWelcomeGift';
import { useMarketingOffers } from 'shop/offers/marketing/useMarketingOffers';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import { StoryLocations, useStories } from '../stories/useStories';
import { useCustomerOffersCarouselScreenData } from './useCustomerOffersCarouselScreenData';

type Facts = {
  customer?: Customer;
  userProducts?: { portfolio: Portfolio };
  areProductsFetched: boolean;
  adobeTargetConsent: boolean;
};

const offerLocations = ([1, 2, 3, 4, 5] as const).map(
  (place) => adobeTargetLocations[`homeScreenOffers${place}`],
);

/** Loads Home's content, and what the personalisation service has chosen from it. */
export function useHomeScreenContent(facts: Facts) {
  const isLumiraPreactive =
    facts.userProducts?.portfolio.products.lumira?.status === ProductCardState.PREACTIVE;

  const welcomeGift = useWelcomeGift();
  const homePageContent = useContentStackPageVariant(ScreenRegistry.HOME_SCREEN.cmsKey);
  const customerOffers = useCustomerOffersCarouselScreenData(homePageContent.data);
  const marketingOffers = useMarketingOffers(offerLocations, facts.customer);
  const homePageHero = useHeroContent({ ...facts, userHasPreactiveLumira: isLumiraPreactive });
  const { content: stories } = useStories(StoryLocations.Home);

  const sources = [homePageHero, homePageContent, welcomeGift, marketingOffers];

  return {
    isLumiraPreactive,
    homePageHero,
    homePageContent,
    stories,
    welcomeGift,
    customerOffersContent: { data: customerOffers, isLoading: homePageContent.isLoading },
    marketingOffers: { data: marketingOffers.content, isLoading: marketingOffers.isLoading },
    isContentDataLoading: stories.isPending || sources.some(({ isLoading }) => isLoading),
    /** Leaves out the stories, because their refetch reports the visit again. */
    refetchAllContentData() {
      for (const { refetch } of sources) refetch();
    },
  };
}
