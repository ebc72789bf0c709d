import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useLocationName } from 'core/dataLayer/useLocationName';
import {
  type UserProductsQueryVariables,
  useUserProductsQuery,
} from 'core/operations/userProducts.generated';
import { EventAction } from 'helpers/events';
import { useEffect, useEffectEvent } from 'react';
import type { Portfolio } from './Portfolio';
import { selectUserProducts } from './selectors';

const getProductFlags = ({ broadband, tv, zelt, mobile, products }: Portfolio) => ({
  hasBroadband: Boolean(broadband),
  hasTv: Boolean(tv),
  hasZelt: Boolean(zelt),
  hasMobile: Boolean(mobile),
  hasCorv: products.isHubNovaActiveOrPreactive,
  hasOrvoBrio: Boolean(products.orvoBrio),
  hasTalk: Boolean(products.talk),
  hasLumira: Boolean(products.lumira),
  hasTallis: Boolean(products.tallis),
});

/** Returns the customer's products and reports which kinds they have to the data layer. */
export function useTrackedUserProducts(
  variables: UserProductsQueryVariables = {},
  options?: Omit<NonNullable<Parameters<typeof useUserProductsQuery>[1]>, 'select'>,
  location?: string,
) {
  const { emitSessionContextUpdate } = useDataLayer();
  const route = useLocationName('hook.trackedUserProducts');
  const products = useUserProductsQuery(variables, { ...options, select: selectUserProducts });
  const portfolio = products.data?.portfolio;

  const report = useEffectEvent((held: Portfolio) =>
    emitSessionContextUpdate(EventAction.UPDATE_SESSION, location ?? route, getProductFlags(held)),
  );
  useEffect(() => {
    if (portfolio) report(portfolio);
  }, [portfolio]);

  return products;
}
