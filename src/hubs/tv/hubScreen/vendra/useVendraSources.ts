import { useRemoteSetting } from 'config/remote/useRemoteSetting';
import { useContentStackPageVariant } from 'content/queries';
import { getLoadState } from 'core/loading/getLoadState';
import { useFirstLoad } from 'core/loading/useFirstLoad';
import { useAppSelector } from 'core/store';
import { selectUser } from 'core/store/userSlice';
import { ScreenRegistry } from 'helpers/screens';
import { hasZeltEntryPack } from 'shop/catalogue/hasZeltEntryPack';
import { useFetchTvProducts } from 'shop/portfolio/useFetchTvProducts';
import { useVendraPortfolio } from 'shop/portfolio/useVendraPortfolio';
import { useProductRecommendation } from 'shop/recommendation/useProductRecommendation';
import { useHeroChoice } from '../../hero/useHeroChoice';
import { useFetchOffers } from '../../offers/useFetchOffers';
import { useTaskListEntry } from '../../taskList/useTaskListEntry';
import { useBasketOnHub } from './useBasketOnHub';

const { cmsKey, stack } = ScreenRegistry.NATIVE_VENDRA;

/** Loads everything that the native hub shows. */
export function useVendraSources(isZeltCustomer: boolean) {
  const { isUKCustomer, locale } = useAppSelector(selectUser);
  const mayRecommend =
    useRemoteSetting('FEATURE_FLAG_TV_VENDRA_RECOMMENDATION_ROI') || !!isUKCustomer;
  const showsOffers = useRemoteSetting('FEATURE_FLAG_SHOW_NETFLIX_AND_PRODUCT_CAROUSEL');

  const page = useContentStackPageVariant(cmsKey, undefined, stack);
  const fetched = useFetchTvProducts(isZeltCustomer);
  const { isLoading: isFetching, isError } = getLoadState(fetched);
  const { portfolio, ...products } = useVendraPortfolio();
  const hero = useHeroChoice();
  const taskList = useTaskListEntry();
  const recommendation = useProductRecommendation(mayRecommend);
  const { offers, lazyFunctionProps: offersSection } = useFetchOffers(isZeltCustomer);
  const basket = useBasketOnHub();

  const isFirstLoad = useFirstLoad({
    isLoading: page.isPending || (!products.isFetched && !isError) || products.isContentLoading,
    isRestLoading: products.isLoading || hero.isLoading || taskList.isLoading,
    isError: isError || page.isLoadingError,
  });

  return {
    isZeltCustomer,
    portfolio,
    areProductsLoading: products.isLoading,
    isZeltEntryPack: hasZeltEntryPack(isZeltCustomer, portfolio, locale),
    hero,
    taskList,
    mayRecommend,
    recommendation,
    showsOffers,
    offers,
    offersSection,
    basket,
    isLoading: isFirstLoad || isFetching,
    isError,
    error: fetched.error,
    retry: fetched.refetch,
  };
}

export type VendraSources = ReturnType<typeof useVendraSources>;
