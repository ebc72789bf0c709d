import { useRemoteSetting } from 'config/remote/useRemoteSetting';
import { useContentStackPageVariant } from 'content/queries';
import { useFirstLoad } from 'core/loading/useFirstLoad';
import { useAppSelector } from 'core/store';
import { selectUser } from 'core/store/userSlice';
import { ScreenRegistry } from 'helpers/screens';
import { hasZeltEntryPack } from 'shop/catalogue/hasZeltEntryPack';
import { useProductRecommendation } from 'shop/recommendation/useProductRecommendation';
import { useHeroChoice } from '../../hero/useHeroChoice';
import { useFetchOffers } from '../../offers/useFetchOffers';
import { useTaskListEntry } from '../../taskList/useTaskListEntry';
import { useBasketOnHub } from './useBasketOnHub';
import { useTvProducts } from './useTvProducts';

const { cmsKey, stack } = ScreenRegistry.NATIVE_VENDRA;

/** Loads everything that the native hub shows. */
export function useVendraSources(isZeltCustomer: boolean) {
  const { isUKCustomer, locale } = useAppSelector(selectUser);
  const mayRecommend =
    useRemoteSetting('FEATURE_FLAG_TV_VENDRA_RECOMMENDATION_ROI') || !!isUKCustomer;
  const showsOffers = useRemoteSetting('FEATURE_FLAG_SHOW_NETFLIX_AND_PRODUCT_CAROUSEL');

  const page = useContentStackPageVariant(cmsKey, undefined, stack);
  const { portfolio, isError, ...products } = useTvProducts(isZeltCustomer);
  const hero = useHeroChoice();
  const taskList = useTaskListEntry();
  const recommendation = useProductRecommendation(mayRecommend);
  const offersSection = useFetchOffers(isZeltCustomer);
  const basket = useBasketOnHub();

  const isFirstLoad = useFirstLoad({
    isLoading: page.isPending || products.status === 'initial' || products.isContentLoading,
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
    offersSection,
    basket,
    isLoading: isFirstLoad || products.isRetrying,
    isError,
    retry: products.retry,
  };
}

export type VendraSources = ReturnType<typeof useVendraSources>;
