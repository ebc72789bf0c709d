import { useRemoteSetting } from 'config/remote';
import { selectPortfolio, selectProductVariantContentKeys } from 'core/portfolio/selectors';
import { useAppSelector } from 'core/store';
import { useMemo, useState } from 'react';
import { getTvPlatform } from '../catalogue/tvPlatform';
import { useVendraProductContent } from '../catalogue/useVendraProductContent';
import { transformPortfolio } from './transformPortfolio';
import { useCatalogueOverrides } from './useCatalogueOverrides';

/** Returns the TV products in the store with their content. `useFetchTvProducts` fetches them. */
export function useVendraPortfolio({ enabled = true } = {}) {
  const keys = useAppSelector(selectProductVariantContentKeys);
  const { data: customerPortfolio } = useAppSelector(selectPortfolio);
  const isFetched = useAppSelector((state) => !!state.portfolio.portfolio.data);
  const overrides = useCatalogueOverrides();
  const usesGatewayTexts = useRemoteSetting('FEATURE_FLAG_VANTOR_PORTFOLIO_SUBCOPY');
  const content = useVendraProductContent(
    keys,
    { enabled: enabled && keys.length > 0 },
    getTvPlatform(customerPortfolio?.zelt).contentStack,
  );

  // A purchase changes the query key. Shows the previous content until the new query has loaded.
  const [shownContent, setShownContent] = useState(content.data);
  if (content.data && content.data !== shownContent) setShownContent(content.data);

  const portfolio = useMemo(
    () =>
      transformPortfolio({
        customerPortfolio,
        cmsProductContent: shownContent,
        catalogueOverrides: overrides.data,
        usesGatewayTexts,
      }),
    [customerPortfolio, shownContent, overrides.data, usesGatewayTexts],
  );

  return {
    portfolio,
    /** True once the store has a response, also if it contains no products. */
    isFetched,
    isLoading: content.isLoading || overrides.isLoading,
    /** Unlike `isLoading`, does not wait for the name overrides. */
    isContentLoading: content.isLoading,
  };
}
