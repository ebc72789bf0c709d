import type { ProductVariant } from 'content/queries';
import type { ProductsCollection } from 'core/products';
import { createContext, type PropsWithChildren, useContext } from 'react';
import { usePackageQueries } from './usePackageQueries';

type Package = {
  userBroadbandAndTalkProducts?: ProductsCollection;
  isUserProductsLoading?: boolean;
  /** Nothing is known of the products. A refresh that fails behind known ones does not count. */
  isUserProductsError?: boolean;
  broadbandContent?: ProductVariant;
  talkContent?: ProductVariant;
  isContentLoading?: boolean;
  /** Asks again for whatever has failed. */
  retry?: () => void;
};

export const PackagePlaybackContext = createContext<Package>({});

export const usePackagePlaybackContext = () => useContext(PackagePlaybackContext);

/** The customer's broadband and talk products, joined with the editors' descriptions of them. */
export function PackagePlaybackProvider({ children }: PropsWithChildren) {
  const { products, content, broadbandKey, talkKey } = usePackageQueries();
  const describe = (key: string) => content.data?.find(({ reference }) => reference === key);

  const value: Package = {
    userBroadbandAndTalkProducts: products.data,
    isUserProductsLoading: products.isPending,
    isUserProductsError: products.isLoadingError,
    broadbandContent: describe(broadbandKey),
    talkContent: describe(talkKey),
    // After a failure the package is drawn without its texts, and stays while they are asked for again.
    isContentLoading: content.isLoading && !content.isFetched,
    retry() {
      for (const query of [products, content]) if (query.isError) query.refetch();
    },
  };

  return <PackagePlaybackContext value={value}>{children}</PackagePlaybackContext>;
}
