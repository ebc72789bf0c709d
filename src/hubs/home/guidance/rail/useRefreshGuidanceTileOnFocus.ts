import { useFocusEffect } from '@react-navigation/native';
import { useRefetchHomeData } from 'core/home/useRefetchHomeData';
import { useCallback, useState } from 'react';

/**
 * Returns a setter that makes Home refetch when the customer comes back to the screen. Solving a
 * problem, such as a missed payment, can also change the loyalty status.
 */
export function useRefreshGuidanceTileOnFocus() {
  const refetchHomeData = useRefetchHomeData();
  const [shouldRefresh, setRefreshGuidanceTileOnFocus] = useState(false);

  useFocusEffect(
    useCallback(() => {
      if (!shouldRefresh) return;
      setRefreshGuidanceTileOnFocus(false);
      refetchHomeData();
    }, [shouldRefresh, refetchHomeData]),
  );

  return { setRefreshGuidanceTileOnFocus };
}
