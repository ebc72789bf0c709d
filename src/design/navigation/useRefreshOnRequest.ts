import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { isTrue } from 'helpers/values';
import { useEffect, useEffectEvent } from 'react';

/** Refetches a hub's data if a flow has opened the hub with the param `shouldRefreshUserData`. */
export function useRefreshOnRequest(refetchScreen: () => void) {
  const navigation = useNavigation();
  const params: { shouldRefreshUserData?: unknown } | undefined = useRoute().params;
  const isRequested = isTrue(params?.shouldRefreshUserData);

  const refresh = useEffectEvent(() => {
    refetchScreen();
    navigation.dispatch(CommonActions.setParams({ shouldRefreshUserData: false }));
  });
  useEffect(() => {
    if (isRequested) refresh();
  }, [isRequested]);
}
