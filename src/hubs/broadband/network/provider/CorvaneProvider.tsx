import { KovaRemoteConfig } from 'config/remote';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { useUserProductsQuery } from 'core/operations/userProducts.generated';
import { selectProductsCollection } from 'core/products';
import { type PropsWithChildren, useMemo } from 'react';
import { getTimeUntilChange } from './getTimeUntilChange';
import { selectHomeNetwork } from './selectors';
import { useAwaitHub } from './useAwaitHub';
import { CorvaneContext } from './useCorvContext';
import { useForgottenDevices, withoutForgotten } from './useForgottenDevices';
import { useWhichBroadbandHubQuery } from './useWhichBroadbandHubQuery';

/** Loads the home network for a navigator. All providers share the response in the query cache. */
export function CorvaneProvider({ children }: PropsWithChildren) {
  const { isCorvaneCustomer, isHubReady, hasWifiPack } = useCorvane();
  const useHubQuery = useWhichBroadbandHubQuery();
  const corvQuery = useHubQuery(
    {},
    {
      enabled: isCorvaneCustomer && isHubReady,
      select: selectHomeNetwork,
      refetchInterval: ({ state }) => getTimeUntilChange(state.data),
      // Hidden screens have no interval, so a change in the meantime makes the response stale.
      staleTime: ({ state }) =>
        Math.min(
          KovaRemoteConfig.CACHE_DEFAULT_STALE_TIME,
          getTimeUntilChange(state.data, new Date(state.dataUpdatedAt)),
        ),
    },
  );
  const { data: held } = useUserProductsQuery({}, { select: selectProductsCollection });
  const { forgottenDevices, forgetDevice } = useForgottenDevices(corvQuery.dataUpdatedAt);
  const hub = corvQuery.data?.hub;
  useAwaitHub(corvQuery.isEnabled && !!hub?.isOffline);

  // Memoised without the query, so that the lists do not change while a refetch starts and ends.
  const network = useMemo(() => {
    const extenders = hub?.extenders.all ?? [];
    return {
      connectedDevices: hub?.allOnlineDevices ?? [],
      disconnectedDevices: withoutForgotten(hub?.allOfflineDevices ?? [], forgottenDevices),
      extenders,
      forgottenDevices,
      forgetDevice,
      awaitsWifiPack: !hasWifiPack && !!held?.wifiPack,
      hub,
      profiles: hub?.groups.all ?? [],
      corvQueryKey: useHubQuery.getKey(),
      unregisteredExtenders: (held?.corvExtenders ?? []).filter(
        ({ serialNumber }) => !extenders.some((pod) => pod.doesSerialNumberMatch(serialNumber)),
      ),
    };
  }, [hub, held, hasWifiPack, forgottenDevices, forgetDevice, useHubQuery]);
  const value = useMemo(() => ({ ...network, corvQuery }), [network, corvQuery]);

  return <CorvaneContext value={value}>{children}</CorvaneContext>;
}
