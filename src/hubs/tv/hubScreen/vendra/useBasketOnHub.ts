import { useIsFocused } from '@react-navigation/native';
import { useRetryOnReturn } from 'core/loading/useRetryOnReturn';
import { useAppSelector } from 'core/store';
import { selectShouldFetchBasket } from 'core/store/userSlice';
import { getIsBasketPopulated } from 'shop/basket/readBasket';
import { useFetchBasketWithAnalytics } from 'shop/basket/useFetchBasketWithAnalytics';

/**
 * Loads the basket. Refetches it at each visit, because customers can change it in the web shop too,
 * and when they return to the app, because it expires with the sales session.
 */
export function useBasketOnHub() {
  const shouldFetchBasket = useAppSelector(selectShouldFetchBasket);
  const isFocused = useIsFocused();
  const { data, refetch, containsFreeTrial } = useFetchBasketWithAnalytics({
    shouldFetchBasket,
    isFocused,
  });

  useRetryOnReturn(() => void refetch({ cancelRefetch: false }));

  return { isPopulated: getIsBasketPopulated(data), containsFreeTrial };
}
