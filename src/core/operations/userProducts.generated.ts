/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../gateway/schema';

import { useQuery, UseQueryOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
export type UserProductsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The product and billing parts are written out inline but match the two fragment types below, so
 * values from this response can be passed where those types are expected. Flags such as tv and
 * broadband are nullable, which leaves three states to handle rather than two.
 */
export type UserProductsQuery = { me: { portfolio: { tv: boolean | null, broadband: boolean | null, talk: boolean | null, mobile: boolean | null, zelt: boolean | null, earlyLifeCategories: Array<{ featuredCategory: Types.FeaturedProductCategory | null, isEarlyLife: boolean | null }> | null, products: Array<{ name: string | null, reference: string | null, serialNumber: string | null, suid: string | null, status: Types.CustomerPortfolioStatusEnum | null, category: string | null, featuredCategory: Types.FeaturedProductCategory | null, type: string | null, viewingEndDate: string | null, thirdPartyActivationStatus: Types.ThirdPartyActivationStatus | null, groups: Array<string> | null, contract: { endDate: string | null, duration: string | null, remainingDuration: string | null, type: Types.ProductContractType | null } | null, creditAgreement: { finalRepaymentDate: string | null } | null, device: { isPrimary: boolean | null, colour: { displayValue: string | null, value: string | null } | null } | null, offerTimeline: Array<{ amount: number | null, startDate: string | null, endDate: string | null }> | null, subcopies: Array<{ text: string | null }> | null }> | null, lumiraProducts: Array<{ reference: string | null }> | null } | null, billingAccount: Array<{ inventory: { tv: { status: string | null } | null } | null }> | null } | null };

/**
 * One element of the products array. Unlike the product shape in UserPortfolioProducts it includes
 * serialNumber, so data from that query does not satisfy this type.
 */
export type UserProductsPortfolioProductFragment = { name: string | null, reference: string | null, serialNumber: string | null, suid: string | null, status: Types.CustomerPortfolioStatusEnum | null, category: string | null, featuredCategory: Types.FeaturedProductCategory | null, type: string | null, viewingEndDate: string | null, thirdPartyActivationStatus: Types.ThirdPartyActivationStatus | null, groups: Array<string> | null, contract: { endDate: string | null, duration: string | null, remainingDuration: string | null, type: Types.ProductContractType | null } | null, creditAgreement: { finalRepaymentDate: string | null } | null, device: { isPrimary: boolean | null, colour: { displayValue: string | null, value: string | null } | null } | null, offerTimeline: Array<{ amount: number | null, startDate: string | null, endDate: string | null }> | null, subcopies: Array<{ text: string | null }> | null };

/**
 * One element of the billingAccount array, reduced to the TV inventory status. Both inventory and
 * tv may be null, so reading the status needs a check at each step.
 */
export type UserProductsBillingAccountFragment = { inventory: { tv: { status: string | null } | null } | null };


/**
 * Spread only in the main products list, so the two aliased lists do not carry these fields. The
 * offerTimeline arguments drop expired and perpetual offers, which means an empty result does not
 * show that the product has no offer.
 */
export const UserProductsPortfolioProductFragmentDoc = `
    fragment userProductsPortfolioProduct on CustomerPortfolioProduct {
  name
  contract {
    endDate
    duration
    remainingDuration
    type
  }
  reference
  serialNumber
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
    `;
/**
 * Declares the status selection without choosing an account type; the triplePlay argument sits on
 * the field in the query that spreads this fragment.
 */
export const UserProductsBillingAccountFragmentDoc = `
    fragment userProductsBillingAccount on BillingAccount {
  inventory {
    tv {
      status
    }
  }
}
    `;
/**
 * Reads the products field three times, and the aliases keep the differing arguments from
 * conflicting. The main list has no status filter and so is not restricted to the four statuses
 * listed for the other two; it also asks for ROLLUP_MINIBOXES, which they do not. Entries should
 * therefore not be matched between lists by index. Both fragment texts are appended because both
 * are spread, and each must be initialised above this line.
 */
export const UserProductsDocument = `
    query UserProducts {
  me {
    portfolio {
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
      products(behaviours: [ROLLUP_MINIBOXES]) {
        ...userProductsPortfolioProduct
      }
      lumiraProducts: products(
        filter: {featuredCategory: [LUMIRA], status: [ACTIVE, PREACTIVE, PENDING_CANCEL, RESTRICTED]}
      ) {
        reference
      }
    }
    billingAccount(type: triplePlay) {
      ...userProductsBillingAccount
    }
  }
}
    ${UserProductsPortfolioProductFragmentDoc}
${UserProductsBillingAccountFragmentDoc}`;

/**
 * Use this hook for the whole product list; the variant that takes a productType filter is
 * useUserPortfolioProductsQuery, which caches under a different key.
 */
export const useUserProductsQuery = <
      TData = UserProductsQuery,
      TError = unknown
    >(
      variables?: UserProductsQueryVariables,
      options?: Omit<UseQueryOptions<UserProductsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<UserProductsQuery, TError, TData>['queryKey'] }
    ) => {
    
    // useGatewayRequest is called unconditionally here, which keeps the hook order stable between
    // renders as React requires. Because options come last, a supplied queryFn takes over although
    // the default one has already been built.
    return useQuery<UserProductsQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['UserProducts'] : ['UserProducts', variables],
    queryFn: useGatewayRequest<UserProductsQuery, UserProductsQueryVariables>(UserProductsDocument).bind(null, variables),
    ...options
  }
    )};

useUserProductsQuery.document = UserProductsDocument;

// Gives ['UserProducts'] without variables. The match is with the hook's default key, so both
// expressions must stay identical.
useUserProductsQuery.getKey = (variables?: UserProductsQueryVariables) => variables === undefined ? ['UserProducts'] : ['UserProducts', variables];
