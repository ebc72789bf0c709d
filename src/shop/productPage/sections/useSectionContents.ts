import { PageVariantLiteContext } from 'content/page/PageVariantLite';
import { useContext, useMemo } from 'react';
import type { GetPodByKey } from '../../catalogue/productKeys';

/**
 * Returns one section of the product page. Memoised, because every lookup of a missing pod is
 * reported.
 */
export function useSectionContents<Contents>(
  transform: (getPodByKey: GetPodByKey, productKey: string) => Contents,
) {
  const { helpers, contextualData } = useContext(PageVariantLiteContext);
  const productKey = String(contextualData?.productKey ?? '');
  return useMemo(
    () => transform(helpers.getPodByKey, productKey),
    [transform, helpers, productKey],
  );
}
