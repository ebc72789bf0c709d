import { useFocusEffect } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useCustomerGuidanceAndActionsQuery } from 'core/operations/customerGuidanceAndActions.generated';
import { useCallback, useState } from 'react';

/** Returns a setter that makes the updates refetch when the customer comes back to the screen. */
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
