import type { ProductVariant } from 'content/queries';
import type { ProductsCollection } from 'core/products';
import { createContext, type PropsWithChildren, useContext } from 'react';
import { usePackageQueries } from './usePackageQueries';

type Package = {
  userBroadbandAndTalkProducts?: ProductsCollection;
  isUserProductsLoading?: boolean;
  /**
   * True if the products could not be loaded. A failed refetch does not count, because the earlier
   * data is still shown.
   */
  isUserProductsError?: boolean;
  broadbandContent?: ProductVariant;
  talkContent?: ProductVariant;
  isContentLoading?: boolean;
  /** Refetches only the queries that have failed. */
  retry?: () => void;
};

export const PackagePlaybackContext = createContext<Package>({});

export const usePackagePlaybackContext = () => useContext(PackagePlaybackContext);

/** Provides the customer's broadband and talk products together with their CMS descriptions. */
export function PackagePlaybackProvider({ children }: PropsWithChildren) {
  const { products, content, broadbandKey, talkKey } = usePackageQueries();
  const describe = (key: string) => content.data?.find(({ reference }) => reference === key);

  const value: Package = {
    userBroadbandAndTalkProducts: products.data,
    isUserProductsLoading: products.isPending,
    isUserProductsError: products.isLoadingError,
    broadbandContent: describe(broadbandKey),
    talkContent: describe(talkKey),
    // True only during the first load. If the descriptions fail to load, the package is shown
    // without them and stays visible during a retry.
    isContentLoading: content.isLoading && !content.isFetched,
    retry() {
      for (const query of [products, content]) if (query.isError) query.refetch();
    },
  };

  return <PackagePlaybackContext value={value}>{children}</PackagePlaybackContext>;
}
