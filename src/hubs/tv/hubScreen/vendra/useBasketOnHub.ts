import { useIsFocused } from '@react-navigation/native';
import { useOnFocus } from 'core/loading/useOnFocus';
import { useAppSelector } from 'core/store';
import { selectShouldFetchBasket } from 'core/store/userSlice';
import { getIsBasketPopulated } from 'shop/basket/readBasket';
import { useFetchBasketWithAnalytics } from 'shop/basket/useFetchBasketWithAnalytics';

/**
 * Loads the basket. Refetches it at each visit, because customers can change it in the web shop
 * too.
 */
export function useBasketOnHub() {
  const shouldFetchBasket = useAppSelector(selectShouldFetchBasket);
  const isFocused = useIsFocused();
  const { data, refetch, containsFreeTrial } = useFetchBasketWithAnalytics({
    shouldFetchBasket,
    isFocused,
  });

  useOnFocus(() => void refetch({ cancelRefetch: false }));

  return { isPopulated: getIsBasketPopulated(data), containsFreeTrial };
}
