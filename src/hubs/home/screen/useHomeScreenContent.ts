import { useHeroContent } from 'content/hero/useHeroContent';
import { useContentStackPageVariant } from 'content/queries';
import type { Customer, Portfolio } from 'core/customer';
import { ProductCardState } from 'core/products';
import { ScreenRegistry } from 'helpers/screens';
import { useCustomerOffersCarouselScreenData } from './useCustomerOffersCarouselScreenData';

type Facts = {
  customer?: Customer;
  userProducts?: { portfolio: Portfolio };
  areProductsFetched: boolean;
  adobeTargetConsent: boolean;
};

/** What editors have written for Home, and what personalisation has chosen of it. */
export function useHomeScreenContent(facts: Facts) {
  const isLumiraPreactive =
    facts.userProducts?.portfolio.products.lumira?.status === ProductCardState.PREACTIVE;

  const homePageContent = useContentStackPageVariant(ScreenRegistry.HOME_SCREEN.cmsKey);
  const customerOffers = useCustomerOffersCarouselScreenData(homePageContent.data);
  const homePageHero = useHeroContent({ ...facts, userHasPreactiveLumira: isLumiraPreactive });

  const sources = [homePageHero, homePageContent];

  return {
    isLumiraPreactive,
    homePageHero,
    homePageContent,
    customerOffersContent: { data: customerOffers, isLoading: homePageContent.isLoading },
    isContentDataLoading: sources.some(({ isLoading }) => isLoading),
    refetchAllContentData() {
      for (const { refetch } of sources) refetch();
    },
  };
}
