import { mapFromObject } from 'helpers/objects';
import { Groups, Hub, type HubRecord, type Maybe } from '../model';

/** The response to any query about the hub. */
export type HubResponse = Maybe<{ broadband?: Maybe<{ wirelessInternetHub?: Maybe<HubRecord> }> }>;

export function selectHub(response: HubResponse) {
  const record = response?.broadband?.wirelessInternetHub;
  return record ? new Hub(record) : null;
}

export function selectGroups(response: HubResponse) {
  const record = response?.broadband?.wirelessInternetHub;
  return new Groups(record?.deviceGroups, record);
}

export const selectHomeNetwork = (response: HubResponse) =>
  mapFromObject(response, { hub: selectHub, profiles: selectGroups });

export type HomeNetwork = ReturnType<typeof selectHomeNetwork>;
