import type { UserProductsQuery } from 'core/operations/userProducts.generated';
import { ProductsCollection } from 'core/products';
import { mapFromObject } from 'helpers/objects';
import { Groups, Hub, type HubRecord, type Maybe } from '../model';

/** The answer to any query about the hub. */
export type HubResponse = Maybe<{ broadband?: Maybe<{ wirelessInternetHub?: Maybe<HubRecord> }> }>;

export function selectHub(answer: HubResponse) {
  const record = answer?.broadband?.wirelessInternetHub;
  return record ? new Hub(record) : null;
}

export function selectGroups(answer: HubResponse) {
  const record = answer?.broadband?.wirelessInternetHub;
  return new Groups(record?.deviceGroups, record);
}

export const selectHomeNetwork = (answer: HubResponse) =>
  mapFromObject(answer, { hub: selectHub, profiles: selectGroups });

export type HomeNetwork = ReturnType<typeof selectHomeNetwork>;

export const selectCorvExtenderProducts = ({ me }: UserProductsQuery) =>
  new ProductsCollection(me?.portfolio?.products).corvExtenders;
