/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useQuery, UseQueryOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
/**
 * catalogueName is a required String in the operation, so null or a missing value is rejected by
 * the type and by GraphQL validation alike.
 */
export type VendraCatalogueQueryVariables = Exact<{
  catalogueName: string;
}>;


/**
 * sales, catalogue and products can each be null, but entries inside products cannot. Nearly every
 * product field is nullable too, including the flags owned, addable, removable and inBasket, so a
 * null flag has to be told apart from false where that matters.
 */
export type VendraCatalogueQuery = { sales: { catalogue: { products: Array<{ name: string | null, reference: string | null, owned: boolean | null, addable: boolean | null, removable: boolean | null, inBasket: boolean | null, inBasketActions: Array<Types.SalesAction> | null, cost: { currency: Types.AccountCurrencyType | null, recurring: { price: { main: number | null, fractional: number | null } | null, undiscountedPrice: { main: number | null, fractional: number | null } | null } | null, oneOff: { price: { main: number | null, fractional: number | null } | null, undiscountedPrice: { main: number | null, fractional: number | null } | null } | null, contract: { reference: string | null, duration: string | null, status: string | null, timeline: Array<{ duration: string | null, price: { main: number | null, fractional: number | null } | null, undiscountedPrice: { main: number | null, fractional: number | null } | null }> | null } | null } | null, offerTimeline: Array<{ duration: string | null, endDate: string | null, price: { fractional: number | null, main: number | null, negative: boolean | null } | null }> | null, contract: { duration: string | null, endDate: string | null } | null, details: { availabilityReasons: Array<string> | null, fulfilmentType: string | null } | null, stock: { level: string | null } | null, impact: { summarisedActions: Array<string> | null, products: Array<{ reference: string | null, action: string | null }> | null, differentialCost: { currency: Types.AccountCurrencyType | null, recurringPrice: { main: number | null, fractional: number | null, negative: boolean | null } | null } | null } | null }> | null } | null } | null };

export type CrossSellCatalogueQueryVariables = Exact<{
  catalogueName: string;
}>;


/**
 * Structurally identical to VendraCatalogueQuery because both operations spread the same products
 * fragment, so a component typed for one result also accepts the other.
 */
export type CrossSellCatalogueQuery = { sales: { catalogue: { products: Array<{ name: string | null, reference: string | null, owned: boolean | null, addable: boolean | null, removable: boolean | null, inBasket: boolean | null, inBasketActions: Array<Types.SalesAction> | null, cost: { currency: Types.AccountCurrencyType | null, recurring: { price: { main: number | null, fractional: number | null } | null, undiscountedPrice: { main: number | null, fractional: number | null } | null } | null, oneOff: { price: { main: number | null, fractional: number | null } | null, undiscountedPrice: { main: number | null, fractional: number | null } | null } | null, contract: { reference: string | null, duration: string | null, status: string | null, timeline: Array<{ duration: string | null, price: { main: number | null, fractional: number | null } | null, undiscountedPrice: { main: number | null, fractional: number | null } | null }> | null } | null } | null, offerTimeline: Array<{ duration: string | null, endDate: string | null, price: { fractional: number | null, main: number | null, negative: boolean | null } | null }> | null, contract: { duration: string | null, endDate: string | null } | null, details: { availabilityReasons: Array<string> | null, fulfilmentType: string | null } | null, stock: { level: string | null } | null, impact: { summarisedActions: Array<string> | null, products: Array<{ reference: string | null, action: string | null }> | null, differentialCost: { currency: Types.AccountCurrencyType | null, recurringPrice: { main: number | null, fractional: number | null, negative: boolean | null } | null } | null } | null }> | null } | null } | null };

/**
 * Selects products by filter objects instead of by catalogue name. A single filter is accepted as
 * well as a list, and list entries may be null, as the operation's [CatalogueProductFilter]!
 * allows.
 */
export type CatalogueProductsQueryVariables = Exact<{
  products: Array<Types.CatalogueProductFilter | null | undefined> | Types.CatalogueProductFilter;
}>;


/**
 * A narrower product than the two catalogue queries return: it has specialisations but lacks
 * inBasketActions, cost.contract, details, stock and impact. Code that needs those fields cannot
 * take this result.
 */
export type CatalogueProductsQuery = { sales: { catalogue: { products: Array<{ name: string | null, reference: string | null, owned: boolean | null, addable: boolean | null, removable: boolean | null, inBasket: boolean | null, specialisations: Array<Types.CatalogueProductSpecialisation> | null, cost: { currency: Types.AccountCurrencyType | null, recurring: { price: { main: number | null, fractional: number | null } | null, undiscountedPrice: { main: number | null, fractional: number | null } | null } | null, oneOff: { price: { main: number | null, fractional: number | null } | null, undiscountedPrice: { main: number | null, fractional: number | null } | null } | null } | null, offerTimeline: Array<{ duration: string | null, endDate: string | null, price: { fractional: number | null, main: number | null, negative: boolean | null } | null }> | null, contract: { duration: string | null, endDate: string | null } | null }> | null } | null } | null };

/**
 * Two different contract objects appear here. The one directly on the product holds duration and
 * endDate, while cost.contract holds a reference, a status and a timeline of prices. Amounts are
 * split into main and fractional numbers, each of which may be null.
 */
export type ProductsFragment = { products: Array<{ name: string | null, reference: string | null, owned: boolean | null, addable: boolean | null, removable: boolean | null, inBasket: boolean | null, inBasketActions: Array<Types.SalesAction> | null, cost: { currency: Types.AccountCurrencyType | null, recurring: { price: { main: number | null, fractional: number | null } | null, undiscountedPrice: { main: number | null, fractional: number | null } | null } | null, oneOff: { price: { main: number | null, fractional: number | null } | null, undiscountedPrice: { main: number | null, fractional: number | null } | null } | null, contract: { reference: string | null, duration: string | null, status: string | null, timeline: Array<{ duration: string | null, price: { main: number | null, fractional: number | null } | null, undiscountedPrice: { main: number | null, fractional: number | null } | null }> | null } | null } | null, offerTimeline: Array<{ duration: string | null, endDate: string | null, price: { fractional: number | null, main: number | null, negative: boolean | null } | null }> | null, contract: { duration: string | null, endDate: string | null } | null, details: { availabilityReasons: Array<string> | null, fulfilmentType: string | null } | null, stock: { level: string | null } | null, impact: { summarisedActions: Array<string> | null, products: Array<{ reference: string | null, action: string | null }> | null, differentialCost: { currency: Types.AccountCurrencyType | null, recurringPrice: { main: number | null, fractional: number | null, negative: boolean | null } | null } | null } | null }> | null };

/**
 * Despite the similar name, this is not a subset of ProductsFragment, since specialisations exists
 * only here. The two types therefore cannot be swapped freely.
 */
export type ProductsFieldsFragment = { products: Array<{ name: string | null, reference: string | null, owned: boolean | null, addable: boolean | null, removable: boolean | null, inBasket: boolean | null, specialisations: Array<Types.CatalogueProductSpecialisation> | null, cost: { currency: Types.AccountCurrencyType | null, recurring: { price: { main: number | null, fractional: number | null } | null, undiscountedPrice: { main: number | null, fractional: number | null } | null } | null, oneOff: { price: { main: number | null, fractional: number | null } | null, undiscountedPrice: { main: number | null, fractional: number | null } | null } | null } | null, offerTimeline: Array<{ duration: string | null, endDate: string | null, price: { fractional: number | null, main: number | null, negative: boolean | null } | null }> | null, contract: { duration: string | null, endDate: string | null } | null }> | null };

/**
 * The price here includes a negative flag, which the prices under cost do not request. Read it
 * together with main and fractional.
 */
export type OfferTimelineFragment = { duration: string | null, endDate: string | null, price: { fractional: number | null, main: number | null, negative: boolean | null } | null };


/**
 * Used inside both product fragments, so an edit here reaches all three queries in this module.
 */
export const OfferTimelineFragmentDoc = `
    fragment offerTimeline on CatalogueOffer {
  duration
  endDate
  price {
    fractional
    main
    negative
  }
}
    `;
/**
 * Spreads offerTimeline without including its definition, so this string is not complete by
 * itself. Each document that appends it must append OfferTimelineFragmentDoc as well. Leaving the
 * definition out here also prevents a duplicate if a document combined several fragments that need
 * it.
 */
export const ProductsFragmentDoc = `
    fragment products on SalesCatalogue {
  products {
    name
    reference
    owned
    addable
    removable
    inBasket
    inBasketActions
    cost {
      currency
      recurring {
        price {
          main
          fractional
        }
        undiscountedPrice {
          main
          fractional
        }
      }
      oneOff {
        price {
          main
          fractional
        }
        undiscountedPrice {
          main
          fractional
        }
      }
      contract {
        reference
        duration
        status
        timeline {
          price {
            main
            fractional
          }
          undiscountedPrice {
            main
            fractional
          }
          duration
        }
      }
    }
    offerTimeline {
      ...offerTimeline
    }
    contract {
      duration
      endDate
    }
    details {
      availabilityReasons
      fulfilmentType
    }
    stock {
      level
    }
    impact {
      products {
        reference
        action
      }
      differentialCost {
        currency
        recurringPrice {
          main
          fractional
          negative
        }
      }
      summarisedActions
    }
  }
}
    `;
/**
 * Relies on offerTimeline in the same way, and the definition has to be added by the query
 * document. Its recurring and oneOff costs select the same price pairs as the products fragment,
 * so helpers that read only those can serve both shapes.
 */
export const ProductsFieldsFragmentDoc = `
    fragment productsFields on SalesCatalogue {
  products {
    name
    reference
    owned
    addable
    removable
    inBasket
    specialisations
    cost {
      currency
      recurring {
        price {
          main
          fractional
        }
        undiscountedPrice {
          main
          fractional
        }
      }
      oneOff {
        price {
          main
          fractional
        }
        undiscountedPrice {
          main
          fractional
        }
      }
    }
    offerTimeline {
      ...offerTimeline
    }
    contract {
      duration
      endDate
    }
  }
}
    `;
/**
 * The BUY context is a literal in the query text, and only the catalogue name varies. Two
 * definitions are appended: products, which the query spreads directly, and offerTimeline, which
 * is reached only through products.
 */
export const VendraCatalogueDocument = `
    query vendraCatalogue($catalogueName: String!) {
  sales {
    catalogue(context: BUY, filter: {catalogueName: $catalogueName}) {
      ...products
    }
  }
}
    ${ProductsFragmentDoc}
${OfferTimelineFragmentDoc}`;

/**
 * variables is mandatory here, unlike in hooks for operations without required inputs, so the
 * compiler stops a call that has no catalogue name.
 */
export const useVendraCatalogueQuery = <
      TData = VendraCatalogueQuery,
      TError = unknown
    >(
      variables: VendraCatalogueQueryVariables,
      options?: Omit<UseQueryOptions<VendraCatalogueQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<VendraCatalogueQuery, TError, TData>['queryKey'] }
    ) => {
    
    // Each catalogue name gets its own key: { catalogueName: 'a' } gives ['vendraCatalogue', {
    // catalogueName: 'a' }], so switching to 'b' selects a different entry. An override of queryFn
    // in options also bypasses the variables bound here.
    return useQuery<VendraCatalogueQuery, TError, TData>(
      {
    queryKey: ['vendraCatalogue', variables],
    queryFn: useGatewayRequest<VendraCatalogueQuery, VendraCatalogueQueryVariables>(VendraCatalogueDocument).bind(null, variables),
    ...options
  }
    )};

// Exposes the query text on the hook, so code outside a component can reach it without calling the
// hook.
useVendraCatalogueQuery.document = VendraCatalogueDocument;

// Starts with the operation name in lower camel case, not the capitalised form used in the type
// names.
useVendraCatalogueQuery.getKey = (variables: VendraCatalogueQueryVariables) => ['vendraCatalogue', variables];

/**
 * Differs from the vendraCatalogue query only in its operation name and its UPGRADE_ONLY context.
 * The selection is shared through the products fragment, so a field added there appears in both.
 */
export const CrossSellCatalogueDocument = `
    query crossSellCatalogue($catalogueName: String!) {
  sales {
    catalogue(context: UPGRADE_ONLY, filter: {catalogueName: $catalogueName}) {
      ...products
    }
  }
}
    ${ProductsFragmentDoc}
${OfferTimelineFragmentDoc}`;

export const useCrossSellCatalogueQuery = <
      TData = CrossSellCatalogueQuery,
      TError = unknown
    >(
      variables: CrossSellCatalogueQueryVariables,
      options?: Omit<UseQueryOptions<CrossSellCatalogueQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<CrossSellCatalogueQuery, TError, TData>['queryKey'] }
    ) => {
    
    // The separate key root matters because the variables have the same shape as in the
    // vendraCatalogue hook. With a shared root, one catalogue name would give equal keys for the
    // BUY and UPGRADE_ONLY results, and one could be served in place of the other.
    return useQuery<CrossSellCatalogueQuery, TError, TData>(
      {
    queryKey: ['crossSellCatalogue', variables],
    queryFn: useGatewayRequest<CrossSellCatalogueQuery, CrossSellCatalogueQueryVariables>(CrossSellCatalogueDocument).bind(null, variables),
    ...options
  }
    )};

useCrossSellCatalogueQuery.document = CrossSellCatalogueDocument;

// Covers only the UPGRADE_ONLY results. Refreshing a catalogue in both contexts takes this key and
// the one from useVendraCatalogueQuery.getKey.
useCrossSellCatalogueQuery.getKey = (variables: CrossSellCatalogueQueryVariables) => ['crossSellCatalogue', variables];

/**
 * Uses the same BUY context as vendraCatalogue but filters by products and spreads the smaller
 * productsFields fragment. The offerTimeline definition is still needed, because productsFields
 * refers to it.
 */
export const CatalogueProductsDocument = `
    query catalogueProducts($products: [CatalogueProductFilter]!) {
  sales {
    catalogue(context: BUY, filter: {products: $products}) {
      ...productsFields
    }
  }
}
    ${ProductsFieldsFragmentDoc}
${OfferTimelineFragmentDoc}`;

/**
 * A select function passed in options receives the full CatalogueProductsQuery, and its return
 * type becomes TData. Null checks on sales and catalogue can therefore be done there once instead
 * of in each component.
 */
export const useCatalogueProductsQuery = <
      TData = CatalogueProductsQuery,
      TError = unknown
    >(
      variables: CatalogueProductsQueryVariables,
      options?: Omit<UseQueryOptions<CatalogueProductsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<CatalogueProductsQuery, TError, TData>['queryKey'] }
    ) => {
    
    // The filters themselves form part of the key, so a changed filter value or a different filter
    // order leads to a new entry. useGatewayRequest stays at the top level of the hook and is not
    // called inside a callback, which keeps its call order the same on every render.
    return useQuery<CatalogueProductsQuery, TError, TData>(
      {
    queryKey: ['catalogueProducts', variables],
    queryFn: useGatewayRequest<CatalogueProductsQuery, CatalogueProductsQueryVariables>(CatalogueProductsDocument).bind(null, variables),
    ...options
  }
    )};

useCatalogueProductsQuery.document = CatalogueProductsDocument;

// Give it the same filter value the hook was given; a single filter and a one-item list describe
// the same request but produce different keys.
useCatalogueProductsQuery.getKey = (variables: CatalogueProductsQueryVariables) => ['catalogueProducts', variables];
