import { useRetryWhileFailed } from 'core/loading/useRetryWhileFailed';
import { fetchCrossSellOffers } from 'core/portfolio/fetchOffers';
import { selectNonOwnedCrossSellOffersProducts, selectPortfolio } from 'core/portfolio/selectors';
import { useAppDispatch, useAppSelector } from 'core/store';
import { useEffect, useEffectEvent } from 'react';
import type { GetPodByKey } from '../../catalogue/productKeys';
import { getTvPlatform } from '../../catalogue/tvPlatform';
import { useCaller } from '../../catalogue/useCaller';
import { useVendraProductContent } from '../../catalogue/useVendraProductContent';
import { useSectionContents } from '../sections/useSectionContents';
import { transformCrossSellCarousel } from './crossSellItems';

const findPod = (getPodByKey: GetPodByKey, productKey: string) =>
  getPodByKey(`zuviz3.tvscreen.product-details.owned-cross-sell.${productKey}`, true);

/** Fetches the products to offer with Sports on the customer's TV platform. */
export function useCrossSellCarousel() {
  const dispatch = useAppDispatch();
  const caller = useCaller();
  const { crossSellCatalogueName, contentStack } = getTvPlatform(
    useAppSelector(selectPortfolio).data?.zelt,
  );

  const { status, products } = useAppSelector(selectNonOwnedCrossSellOffersProducts);
  const fetchOffers = (catalogueName: string) =>
    dispatch(fetchCrossSellOffers({ catalogueName, ...caller }));

  const fetchOnChange = useEffectEvent(fetchOffers);
  useEffect(() => {
    fetchOnChange(crossSellCatalogueName);
  }, [crossSellCatalogueName]);
  const hasFailed = useRetryWhileFailed(
    status === 'pending' ? undefined : status === 'rejected',
    () => fetchOffers(crossSellCatalogueName),
  );

  const codes = products?.map(({ reference }) => reference ?? '') ?? [];
  const content = useVendraProductContent(codes, { enabled: codes.length > 0 }, contentStack);

  return {
    crossSellCarousel: transformCrossSellCarousel(
      products,
      content.data,
      useSectionContents(findPod),
    ),
    isLoading: content.isLoading || status === 'pending',
    isError: content.isError || hasFailed,
  };
}
