import { keepPreviousData } from '@tanstack/react-query';
import { useKovaV2ContentStackPackage } from 'content/dynamic/queries/usePackage';
import { useContentStackPod } from 'content/queries';
import { useDynamicLinks } from 'webPages/links/useDynamicLinks';
import { useChangePackage } from '../shared/useChangePackage';
import { type BillProduct, CHANGE_PACKAGE_KEY, groupProducts } from './groupProducts';

/** Returns the tiles for the packages and the hardware on a bill. */
export function useTVProducts(billed: readonly BillProduct[] = []) {
  const { openPackage } = useDynamicLinks();
  const changePackage = useChangePackage();

  const ids = billed.map((product) => product?.catalogueProductId ?? '');
  const pod = useContentStackPod([CHANGE_PACKAGE_KEY]);
  // When the bill changes, the old tiles stay until the new ones have loaded.
  const options = { placeholderData: keepPreviousData };
  const packages = useKovaV2ContentStackPackage(ids, options, ids.length > 0);

  const isLoading = pod.isLoading || packages.isLoading;
  const entries = isLoading ? [] : [...(packages.data ?? []), ...(pod.data ?? [])];
  const groups = groupProducts(entries, billed, ({ reference, subHeading, package_id }) => () => {
    if (reference === CHANGE_PACKAGE_KEY) changePackage(subHeading ?? '');
    else openPackage(package_id ?? '', { modal: true });
  });

  return { ...groups, isLoading };
}
