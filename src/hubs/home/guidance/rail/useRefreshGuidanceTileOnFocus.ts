import { useFocusEffect } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useCustomerGuidanceAndActionsQuery } from 'core/operations/customerGuidanceAndActions.generated';
import { useCallback, useState } from 'react';

/** Lets a tile ask for the updates to be fetched again, once the customer is back from it. */
export function useRefreshGuidanceTileOnFocus() {
  const queryClient = useQueryClient();
  const [shouldRefresh, setRefreshGuidanceTileOnFocus] = useState(false);

  useFocusEffect(
    useCallback(() => {
      if (!shouldRefresh) return;
      setRefreshGuidanceTileOnFocus(false);
      queryClient.invalidateQueries({ queryKey: useCustomerGuidanceAndActionsQuery.getKey() });
    }, [shouldRefresh, queryClient]),
  );

  return { setRefreshGuidanceTileOnFocus };
}
