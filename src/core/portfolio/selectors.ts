import { createSelector } from '@reduxjs/toolkit';
import type {
  CatalogueProductsQuery,
  CrossSellCatalogueQuery,
  VendraCatalogueQuery,
} from 'core/operations/portfolio/catalogue.generated';
import type { RecontractingOffersQuery } from 'core/operations/portfolio/recontractingOffers.generated';
import { ProductCardState } from 'core/products/cardStates';
import { BASEPACK_SCIDS, NETFLIX_SCIDS, TallisProducts } from 'core/products/productLists';
import { isPuck } from 'core/products/pucks';
import type { RootState } from 'core/store';

const withoutDuplicates = (keys: string[]) => [...new Set(keys)];

// ---- The customer's products ----

export const selectPortfolio = createSelector(
  ({ portfolio }: RootState) => portfolio.portfolio,
  (entry) => ({ ...entry, data: entry.data?.me?.portfolio ?? undefined }),
);

const selectProductsAmong = (codes: readonly string[]) =>
  createSelector(selectPortfolio, ({ data }) =>
    data?.products?.filter(({ reference }) => codes.includes(reference ?? '')),
  );

export const selectTallisProducts = selectProductsAmong(TallisProducts);
export const selectNetflixProducts = selectProductsAmong(NETFLIX_SCIDS);
export const selectBasepackEntries = createSelector(
  selectProductsAmong(BASEPACK_SCIDS),
  (entries) => [...(entries ?? [])],
);

export const selectHasLumiraProducts = createSelector(selectPortfolio, ({ data }) =>
  Boolean(data?.lumiraProducts?.length),
);

/** True if the pages for adding and removing packs are available. */
export const selectShowLevel2Pages = createSelector(
  [selectBasepackEntries, selectPortfolio, ({ portfolio }: RootState) => portfolio.canManageAddons],
  (basePacks, { data }, canManageAddons) =>
    basePacks.some(({ status }) => status === ProductCardState.ACTIVE) &&
    (!data?.zelt || canManageAddons),
);

/**
 * Returns the content keys of the customer's products. The main TV puck has a content key of its
 * own.
 */
export const selectProductVariantContentKeys = createSelector(selectPortfolio, ({ data }) => {
  const keys = data?.products?.map(({ reference, suid, device }) =>
    isPuck(suid ?? '') && device?.isPrimary ? `${reference}:PRIMARY` : (reference ?? ''),
  );
  return withoutDuplicates(keys ?? []).sort();
});

// ---- Offers ----

// Agreed with the operator, but not used yet.
export const selectSalesBundles = ({ portfolio }: RootState) => portfolio.salesBundles;
export const selectVendraOffers = ({ portfolio }: RootState) => portfolio.vendraOffers;
export const selectCatalogueProducts = ({ portfolio }: RootState) => portfolio.catalogueProducts;

// Screens pass the response from the query cache to the selectors below.

export function selectTriplePlayRecontractingOffer({ sales }: RecontractingOffersQuery) {
  const bundle = sales?.bundles?.[0];
  const { recurring, nonRecurring } = bundle?.price ?? {};
  return {
    contractLength: bundle?.contractLength,
    saving: (recurring?.undiscountedAmount ?? 0) - (recurring?.amount ?? 0),
    recurringPrice: recurring,
    nonRecurringPrice: nonRecurring,
  };
}

export const selectVendraOffersContentKeys = (offers?: VendraCatalogueQuery) =>
  withoutDuplicates(
    offers?.sales?.catalogue?.products?.map(({ reference }) => reference ?? '') ?? [],
  );

export const selectNonOwnedCrossSellOffersProducts = ({ sales }: CrossSellCatalogueQuery) =>
  sales?.catalogue?.products?.filter(
    ({ owned, addable, inBasket }) => !owned && (addable || inBasket),
  );

/** Returns a function that selects the options of one product. */
export const selectCatalogueProductsByReference =
  (reference: string) =>
  ({ sales }: CatalogueProductsQuery) =>
    sales?.catalogue?.products?.filter((product) => product.reference === reference);
