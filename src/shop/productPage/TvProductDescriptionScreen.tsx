import { PageVariantLite } from 'content/page/PageVariantLite';
import { selectUserProfile } from 'core/customer/selectors';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { useMemo } from 'react';
import { useFetchTvPortfolio } from '../portfolio/useFetchTvPortfolio';
import { useVendraPortfolio } from '../portfolio/useVendraPortfolio';
import { TvProductDescriptionContent } from './TvProductDescriptionContent';
import { usePdpLogic, usePdpRoute } from './usePdpLogic';

/** One TV product: what it brings, and what it costs or how the customer holds it. */
export function TvProductDescriptionScreen() {
  const { reference } = usePdpRoute();

  // Opened by a link, the page comes before the hub has fetched anything.
  const { data: profile } = useUserProfileQuery({}, { select: selectUserProfile });
  useFetchTvPortfolio(profile && !!profile.hasZelt);
  const { portfolio } = useVendraPortfolio();
  const owned = portfolio.find((item) => item.suid === reference || item.reference === reference);

  const { pageKey, productKey } = usePdpLogic(reference, owned?.groups);
  const contextualData = useMemo(() => ({ productKey }), [productKey]);

  return (
    <PageVariantLite cmsPageKey={pageKey} contextualData={contextualData}>
      {/* A link to another product may reuse the route, but nothing that was held or chosen. */}
      <TvProductDescriptionContent key={reference} ownedPortfolioProduct={owned} />
    </PageVariantLite>
  );
}
