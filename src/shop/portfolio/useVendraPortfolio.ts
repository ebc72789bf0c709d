import { selectPortfolio, selectProductVariantContentKeys } from 'core/portfolio/selectors';
import { useAppSelector } from 'core/store';
import { useMemo } from 'react';
import { getTvPlatform } from '../catalogue/tvPlatform';
import { useVendraProductContent } from '../catalogue/useVendraProductContent';
import { transformPortfolio } from './transformPortfolio';
import { useCatalogueOverrides } from './useCatalogueOverrides';

/** The TV products that the store holds, in the editors' words. `useFetchTvPortfolio` gets them. */
export function useVendraPortfolio({ enabled = true } = {}) {
  const keys = useAppSelector(selectProductVariantContentKeys);
  const { data: customerPortfolio, status } = useAppSelector(selectPortfolio);
  const overrides = useCatalogueOverrides();
  const content = useVendraProductContent(
    keys,
    { enabled: enabled && keys.length > 0 },
    getTvPlatform(customerPortfolio?.zelt).contentStack,
  );

  const portfolio = useMemo(
    () =>
      transformPortfolio({
        customerPortfolio,
        cmsProductContent: content.data,
        catalogueOverrides: overrides.data,
      }),
    [customerPortfolio, content.data, overrides.data],
  );

  return {
    portfolio,
    status,
    isLoading: content.isLoading || overrides.isLoading,
    /** The products have their names; only the overrides may be still to come. */
    isContentLoading: content.isLoading,
  };
}
