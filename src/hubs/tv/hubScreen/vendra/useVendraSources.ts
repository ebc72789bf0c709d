import { useRemoteSetting } from 'config/remote/useRemoteSetting';
import { useContentStackPageVariant } from 'content/queries';
import { useAppSelector } from 'core/store';
import { selectUser } from 'core/store/userSlice';
import { useFirstLoad } from 'core/useFirstLoad';
import { ScreenRegistry } from 'helpers/screens';
import { useState } from 'react';
import { hasZeltEntryPack } from 'shop/catalogue/hasZeltEntryPack';
import { useFetchTvPortfolio } from 'shop/portfolio/useFetchTvPortfolio';
import { useVendraPortfolio } from 'shop/portfolio/useVendraPortfolio';
import { useProductRecommendation } from 'shop/recommendation/useProductRecommendation';
import { useHeroChoice } from '../../hero/useHeroChoice';
import { useFetchOffers } from '../../offers/useFetchOffers';
import { useTaskListEntry } from '../../taskList/useTaskListEntry';
import { useBasketOnHub } from './useBasketOnHub';

const { cmsKey, stack } = ScreenRegistry.NATIVE_VENDRA;

/** Everything that the native hub is drawn from. */
export function useVendraSources(isZeltCustomer: boolean) {
  const { isUKCustomer, locale } = useAppSelector(selectUser);
  const mayRecommend =
    useRemoteSetting('FEATURE_FLAG_TV_VENDRA_RECOMMENDATION_ROI') || !!isUKCustomer;
  const showsOffers = useRemoteSetting('FEATURE_FLAG_SHOW_NETFLIX_AND_PRODUCT_CAROUSEL');

  const page = useContentStackPageVariant(cmsKey, undefined, stack);
  const refetchPortfolio = useFetchTvPortfolio(isZeltCustomer);
  const { portfolio, status, ...names } = useVendraPortfolio();
  const hero = useHeroChoice();
  const taskList = useTaskListEntry();
  const recommendation = useProductRecommendation(mayRecommend);
  const offersPlace = useFetchOffers(isZeltCustomer);
  const basket = useBasketOnHub();

  // The store does not tell that it is asking again.
  const [isRetrying, setIsRetrying] = useState(false);
  async function retry() {
    setIsRetrying(true);
    await refetchPortfolio();
    setIsRetrying(false);
  }

  const isError = status === 'rejected';
  const isToAppear = useFirstLoad({
    isLoading: page.isPending || status === 'initial' || names.isContentLoading,
    isRestLoading: names.isLoading || hero.isLoading || taskList.isLoading,
    isError: isError || page.isLoadingError,
  });

  return {
    isZeltCustomer,
    portfolio,
    isPortfolioLoading: names.isLoading,
    isZeltEntryPack: hasZeltEntryPack(isZeltCustomer, portfolio, locale),
    hero,
    taskList,
    mayRecommend,
    recommendation,
    showsOffers,
    offersPlace,
    basket,
    isLoading: isToAppear || isRetrying,
    isError,
    retry,
  };
}

export type VendraSources = ReturnType<typeof useVendraSources>;
