/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useQuery, UseQueryOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
export type UserPortfolioProductsQueryVariables = Exact<{
  /**
   * The union follows GraphQL list coercion, where a single value stands for a list of one. The
   * list itself is required, though its items may be null. A bare value and a one-item array ask
   * the server for the same thing but produce different query keys, so callers should stick to one
   * form.
   */
  productType: Array<Types.CustomerPortfolioProductTypeEnum | null | undefined> | Types.CustomerPortfolioProductTypeEnum;
}>;


/**
 * Each level from me downwards can be null, so a missing portfolio has to be told apart from an
 * empty products array. The portfolio part repeats the shape of PortfolioFragment inline rather
 * than referring to it, so the two must change together.
 */
export type UserPortfolioProductsQuery = { me: { portfolio: { tv: boolean | null, broadband: boolean | null, talk: boolean | null, mobile: boolean | null, zelt: boolean | null, earlyLifeCategories: Array<{ featuredCategory: Types.FeaturedProductCategory | null, isEarlyLife: boolean | null }> | null, products: Array<{ name: string | null, reference: string | null, suid: string | null, status: Types.CustomerPortfolioStatusEnum | null, category: string | null, featuredCategory: Types.FeaturedProductCategory | null, type: string | null, viewingEndDate: string | null, thirdPartyActivationStatus: Types.ThirdPartyActivationStatus | null, groups: Array<string> | null, contract: { endDate: string | null, duration: string | null, remainingDuration: string | null, type: Types.ProductContractType | null } | null, creditAgreement: { finalRepaymentDate: string | null } | null, device: { isPrimary: boolean | null, colour: { displayValue: string | null, value: string | null } | null } | null, offerTimeline: Array<{ amount: number | null, startDate: string | null, endDate: string | null }> | null, subcopies: Array<{ text: string | null }> | null }> | null, lumiraProducts: Array<{ reference: string | null }> | null } | null, billingAccount: Array<{ inventory: { tv: { status: string | null } | null } | null }> | null } | null };

/**
 * Shape of the portfolio selection alone, for code that receives the portfolio object without the
 * surrounding me and billingAccount data.
 */
export type PortfolioFragment = { tv: boolean | null, broadband: boolean | null, talk: boolean | null, mobile: boolean | null, zelt: boolean | null, earlyLifeCategories: Array<{ featuredCategory: Types.FeaturedProductCategory | null, isEarlyLife: boolean | null }> | null, products: Array<{ name: string | null, reference: string | null, suid: string | null, status: Types.CustomerPortfolioStatusEnum | null, category: string | null, featuredCategory: Types.FeaturedProductCategory | null, type: string | null, viewingEndDate: string | null, thirdPartyActivationStatus: Types.ThirdPartyActivationStatus | null, groups: Array<string> | null, contract: { endDate: string | null, duration: string | null, remainingDuration: string | null, type: Types.ProductContractType | null } | null, creditAgreement: { finalRepaymentDate: string | null } | null, device: { isPrimary: boolean | null, colour: { displayValue: string | null, value: string | null } | null } | null, offerTimeline: Array<{ amount: number | null, startDate: string | null, endDate: string | null }> | null, subcopies: Array<{ text: string | null }> | null }> | null, lumiraProducts: Array<{ reference: string | null }> | null };


/**
 * Selects the products field three times with different arguments, and GraphQL permits that only
 * because two of the selections are aliased. The productType filter applies to the unaliased
 * products list alone: asking for BROADBAND narrows that list but leaves earlyLifeCategories and
 * lumiraProducts on their own fixed category and status filters. The fragment reads $productType
 * without declaring it, so an operation that spreads it must declare that variable. An empty
 * offerTimeline does not prove there is no offer, since expired and perpetual ones are filtered
 * out.
 */
export const PortfolioFragmentDoc = `
    fragment portfolio on CustomerPortfolio {
  tv
  broadband
  talk
  mobile
  zelt
  earlyLifeCategories: products(
    filter: {isEarlyLife: true, featuredCategory: [ORVOBRIO, BROADBAND, TALLIS, LUMIRA, MOBILE], status: [ACTIVE, PREACTIVE, PENDING_CANCEL, RESTRICTED]}
  ) {
    featuredCategory
    isEarlyLife
  }
  products(filter: {productType: $productType}, behaviours: [ROLLUP_MINIBOXES]) {
    name
    contract {
      endDate
      duration
      remainingDuration
      type
    }
    reference
    suid
    status
    category
    featuredCategory
    creditAgreement {
      finalRepaymentDate
    }
    device {
      colour {
        displayValue
        value
      }
      isPrimary
    }
    offerTimeline(filter: {excludeExpired: true, excludePerpetual: true}) {
      amount
      startDate
      endDate
    }
    subcopies {
      text
    }
    type
    viewingEndDate
    thirdPartyActivationStatus
    groups
  }
  lumiraProducts: products(
    filter: {featuredCategory: [LUMIRA], status: [ACTIVE, PREACTIVE, PENDING_CANCEL, RESTRICTED]}
  ) {
    reference
  }
}
    `;
/**
 * The fragment text is appended because a GraphQL document must define the fragments it spreads.
 * Interpolation happens when the module loads, so PortfolioFragmentDoc has to be declared above
 * this constant. The billing account type is fixed to triplePlay and does not follow $productType.
 */
export const UserPortfolioProductsDocument = `
    query UserPortfolioProducts($productType: [CustomerPortfolioProductTypeEnum]!) {
  me {
    portfolio {
      ...portfolio
    }
    billingAccount(type: triplePlay) {
      inventory {
        tv {
          status
        }
      }
    }
  }
}
    ${PortfolioFragmentDoc}`;

/**
 * Here variables is mandatory, because the operation declares $productType as non-null. TData is
 * the type handed to the caller and defaults to the raw response shape.
 */
export const useUserPortfolioProductsQuery = <
      TData = UserPortfolioProductsQuery,
      TError = unknown
    >(
      variables: UserPortfolioProductsQueryVariables,
      options?: Omit<UseQueryOptions<UserPortfolioProductsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<UserPortfolioProductsQuery, TError, TData>['queryKey'] }
    ) => {
    
    // The key has two elements in all cases, as variables cannot be left out, so each productType
    // selection gets its own entry. A queryKey in options replaces this one, and getKey will then
    // no longer match the entry in use.
    return useQuery<UserPortfolioProductsQuery, TError, TData>(
      {
    queryKey: ['UserPortfolioProducts', variables],
    queryFn: useGatewayRequest<UserPortfolioProductsQuery, UserPortfolioProductsQueryVariables>(UserPortfolioProductsDocument).bind(null, variables),
    ...options
  }
    )};

useUserPortfolioProductsQuery.document = UserPortfolioProductsDocument;

// Pass the same variables as the hook received; for example { productType: 'BROADBAND' } gives
// ['UserPortfolioProducts', { productType: 'BROADBAND' }].
useUserPortfolioProductsQuery.getKey = (variables: UserPortfolioProductsQueryVariables) => ['UserPortfolioProducts', variables];
