import { type HubResponse, selectHub } from '../provider/selectors';
import { useWhichBroadbandHubQuery } from '../provider/useWhichBroadbandHubQuery';
import { useFetch } from './useFetch';

/** Returns a function that fetches the hub and updates the cache for all screens. */
export function useFetchHub() {
  const hasHub = (response: HubResponse) => !!response?.broadband?.wirelessInternetHub;
  const fetch = useFetch(useWhichBroadbandHubQuery(), hasHub);
  return async () => {
    const hub = selectHub(await fetch());
    if (!hub) throw new Error('The response contains no hub');
    return hub;
  };
}
