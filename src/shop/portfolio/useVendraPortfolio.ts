import { selectPortfolio, selectProductVariantContentKeys } from 'core/portfolio/selectors';
import { useAppSelector } from 'core/store';
import { useMemo, useState } from 'react';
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

  // After a purchase all words are asked for anew. The old ones serve until these have come.
  const [words, setWords] = useState(content.data);
  if (content.data && content.data !== words) setWords(content.data);

  const portfolio = useMemo(
    () =>
      transformPortfolio({
        customerPortfolio,
        cmsProductContent: words,
        catalogueOverrides: overrides.data,
      }),
    [customerPortfolio, words, overrides.data],
  );

  return {
    portfolio,
    status,
    isLoading: content.isLoading || overrides.isLoading,
    /** The products have their names; only the overrides may be still to come. */
    isContentLoading: content.isLoading,
    /** Without its name, no product is listed. */
    areNamesMissing: content.isError,
    refetchNames: content.refetch,
  };
}
