import { useTrackedUserProducts } from 'core/customer/useTrackedUserProducts';
import { ProductCardState } from 'core/products';
import { useUpdateProfile } from 'telemetry/analytics/useUpdateProfile';
import { type HeroOptions, useHeroContent } from './useHeroContent';

/** Loads a hub's hero, and the state of the customer's TV products. */
export function useHeroData(options: HeroOptions) {
  const products = useTrackedUserProducts();
  const userProducts = products.data;
  const { lumira, tallis } = userProducts?.portfolio.products ?? {};
  const userHasPreactiveLumira = lumira?.status === ProductCardState.PREACTIVE;

  const profile = useUpdateProfile({ userProducts });
  const hero = useHeroContent({
    ...options,
    customer: profile.customer,
    userProducts,
    areProductsFetched: products.isFetched,
    userHasPreactiveLumira,
  });

  return {
    data: hero,
    userHasPreactiveLumira,
    userHasPreactiveTallis: tallis?.status === ProductCardState.PREACTIVE,
    isLoading: profile.isCustomerLoading || products.isPending || hero.isLoading,
    isError: profile.isUserProfileError,
    refetch: () => Promise.all([products.refetch(), profile.refetch(), hero.refetch()]),
  };
}
