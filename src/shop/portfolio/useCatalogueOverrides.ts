import { KovaEnvironmentVariables } from 'config/settings';
import { useContentStackPageVariant } from 'content/queries';
import { type ContentQueryOptions, parseContent, useContentQuery } from 'core/content';
import { useAppSelector } from 'core/store';
import { EN_IE } from 'helpers/locales';
import { useMemo } from 'react';
import {
  type DigitalCatalogue,
  filterCatalogueData,
  selectHeadingOverrides,
} from './catalogueOverrides';

type Request = {
  queryKey: string;
  catalogueNames: readonly string[];
  include?: readonly string[];
  options?: ContentQueryOptions<DigitalCatalogue>;
};

/** Fetches the products of the named catalogues. */
function useDigitalConfigProductCatalogueContent({
  queryKey,
  catalogueNames,
  include = ['products'],
  options,
}: Request) {
  const isRoiCustomer = useAppSelector(({ user }) => user.locale === EN_IE);
  return useContentQuery<DigitalCatalogue>(
    {
      queryKey: [queryKey, { catalogueNames, include }],
      path: '/digital-config/catalogue',
      query: { name: { $in: catalogueNames } },
      include,
      params: {
        env: KovaEnvironmentVariables.getValue('ORVO_CONTENT_BNS_ENV'),
        locale: isRoiCustomer ? 'en-ie' : 'en',
        imageRewrite: undefined,
      },
      transform: parseContent,
    },
    options,
  );
}

/** Returns the names that editors set for all products of a catalogue. Empty if a request fails. */
export function useCatalogueOverrides() {
  const page = useContentStackPageVariant('zuviz3.vendra.portfolio-overrides', {
    select: selectHeadingOverrides,
  });
  const catalogueNames = Object.keys(page.data ?? {});
  const catalogue = useDigitalConfigProductCatalogueContent({
    queryKey: 'catalogue-overrides',
    catalogueNames,
    options: { enabled: catalogueNames.length > 0 },
  });

  const data = useMemo(
    () => filterCatalogueData(catalogue.data, page.data),
    [catalogue.data, page.data],
  );
  return { data, isLoading: page.isLoading || catalogue.isLoading };
}
