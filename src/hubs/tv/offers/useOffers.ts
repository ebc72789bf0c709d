import { keepPreviousData } from '@tanstack/react-query';
import { useRemoteSetting } from 'config/remote/useRemoteSetting';
import { selectVendraOffersContentKeys } from 'core/portfolio/selectors';
import { hubs } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { useState } from 'react';
import { getTvPlatform } from 'shop/catalogue/tvPlatform';
import { useVendraProductContent } from 'shop/catalogue/useVendraProductContent';
import type { TileList } from 'telemetry/analytics/tiles';
import { useHubReport } from 'telemetry/analytics/useHubReport';
import { resolveTiles } from '../shared/sectionTiles';
import { listOfferSections, transformCatalogue } from './transformCatalogue';
import type { Offers } from './useFetchOffers';

/**
 * Returns the offers with their content. Reports them to analytics separately from the rest of the hub.
 * Every visit reports the offers that loaded first, even if they have changed since.
 */
export function useOffers(isZeltCustomer: boolean, { data, isEnabled, isFetching }: Offers) {
  const keys = selectVendraOffersContentKeys(data);
  const sellsApps = useRemoteSetting('FEATURE_FLAG_SHOW_AMP_IN_SALES_CAROUSEL');
  const { contentStack } = getTvPlatform(isZeltCustomer);
  // If the offers have changed, those that are still for sale stay until the new ones have loaded.
  const options = { enabled: keys.length > 0, placeholderData: keepPreviousData };
  const content = useVendraProductContent(keys, options, contentStack);
  const offers = transformCatalogue(data?.sales?.catalogue?.products, content.data, { sellsApps });

  const [tiles, setTiles] = useState<TileList>();
  // Before the offers have been seen, the cache may have those of an earlier visit.
  if (!tiles && data && isEnabled && !isFetching && !content.isFetching) {
    setTiles(listOfferSections(offers).flatMap((section) => resolveTiles(section)));
  }
  useHubReport(hubs.tv, ScreenRegistry.NATIVE_VENDRA.analyticsKey, tiles && { tiles });

  return { ...offers, isLoading: (!data && isFetching) || content.isLoading };
}
