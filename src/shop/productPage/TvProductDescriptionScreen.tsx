import { PageVariantLite } from 'content/page/PageVariantLite';
import { selectUserProfile } from 'core/customer/selectors';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { useMemo } from 'react';
import { useFetchTvProducts } from '../portfolio/useFetchTvProducts';
import { useVendraPortfolio } from '../portfolio/useVendraPortfolio';
import { TvProductDescriptionContent } from './TvProductDescriptionContent';
import { usePdpLogic, usePdpRoute } from './usePdpLogic';

/** Describes a TV product, with its prices or the customer's contract. */
export function TvProductDescriptionScreen() {
  const { reference } = usePdpRoute();

  // A deep link can open this page before the TV hub has fetched the products.
  const { data: profile } = useUserProfileQuery({}, { select: selectUserProfile });
  useFetchTvProducts(profile && !!profile.hasZelt);
  const { portfolio } = useVendraPortfolio();
  const owned = portfolio.find((item) => item.suid === reference || item.reference === reference);

  const { pageKey, productKey } = usePdpLogic(reference, owned?.groups);
  const contextualData = useMemo(() => ({ productKey }), [productKey]);

  return (
    <PageVariantLite cmsPageKey={pageKey} contextualData={contextualData}>
      {/* A link to another product can reuse this route, so the key resets the page's state. */}
      <TvProductDescriptionContent key={reference} ownedPortfolioProduct={owned} />
    </PageVariantLite>
  );
}
