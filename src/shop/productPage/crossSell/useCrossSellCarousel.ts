import { useQuery } from 'core/gateway/cache/useQuery';
import { useCrossSellCatalogueQuery } from 'core/operations/portfolio/catalogue.generated';
import { fetchCrossSellOffers } from 'core/portfolio/fetchOffers';
import { selectNonOwnedCrossSellOffersProducts, selectPortfolio } from 'core/portfolio/selectors';
import { useAppDispatch, useAppSelector } from 'core/store';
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

  const catalogueName = crossSellCatalogueName;
  const offers = useQuery({
    queryKey: useCrossSellCatalogueQuery.getKey({ catalogueName }),
    queryFn: () => dispatch(fetchCrossSellOffers({ catalogueName, ...caller })),
    select: selectNonOwnedCrossSellOffersProducts,
  });

  const codes = offers.data?.map(({ reference }) => reference ?? '') ?? [];
  const content = useVendraProductContent(codes, { enabled: codes.length > 0 }, contentStack);

  return {
    crossSellCarousel: transformCrossSellCarousel(
      offers.data ?? undefined,
      content.data,
      useSectionContents(findPod),
    ),
    isLoading: content.isLoading || offers.isLoading,
    isError: content.isError || offers.isError,
  };
}
