/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../gateway/schema';

import { useQuery, useMutation, UseQueryOptions, UseMutationOptions } from 'core/gateway/cache/useQuery';
import { useBasketRequest } from 'core/gateway/request';
export type FetchBasketQueryVariables = Exact<{ [key: string]: never; }>;


export type FetchBasketQuery = { sales: { __typename: 'Sales', basket: { __typename: 'SalesBasket', status: string | null, monthlyItems: { __typename: 'SalesBasketSummary', items: Array<{ __typename: 'SalesBasketItem', reference: string | null, name: string | null, action: string | null, broadbandTechnology: string | null, offers: Array<{ code: string | null, reference: string | null } | null> | null, device: { colour: { value: string | null } | null } | null, cost: { __typename: 'CatalogueCost', recurring: { __typename: 'CatalogueCharge', price: { __typename: 'CataloguePrice', main: number | null, fractional: number | null, negative: boolean | null } | null } | null } | null, contract: { __typename: 'CatalogueContract', duration: string | null } | null } | null> | null } | null, oneOffItems: { __typename: 'SalesBasketSummary', items: Array<{ __typename: 'SalesBasketItem', reference: string | null, name: string | null, action: string | null, broadbandTechnology: string | null, offers: Array<{ code: string | null, reference: string | null } | null> | null, device: { colour: { value: string | null } | null } | null, cost: { __typename: 'CatalogueCost', currency: Types.AccountCurrencyType | null, oneOff: { __typename: 'CatalogueCharge', price: { __typename: 'CataloguePrice', main: number | null, fractional: number | null, negative: boolean | null } | null } | null } | null } | null> | null } | null } | null } | null };

export type UpdateBasketMutationVariables = Exact<{
  modifications_LOG?: Array<Types.ProductInput | null | undefined> | Types.ProductInput | null | undefined;
  basketAction_LOG?: Types.BasketActionEnum | null | undefined;
}>;


export type UpdateBasketMutation = { sales: { __typename: 'SalesMutations', updateBasket: { __typename: 'SalesBasketUpdate', success: boolean | null } | null } | null };

export type MonthlyItemFragment = { __typename: 'SalesBasketItem', reference: string | null, name: string | null, action: string | null, broadbandTechnology: string | null, offers: Array<{ code: string | null, reference: string | null } | null> | null, device: { colour: { value: string | null } | null } | null, cost: { __typename: 'CatalogueCost', recurring: { __typename: 'CatalogueCharge', price: { __typename: 'CataloguePrice', main: number | null, fractional: number | null, negative: boolean | null } | null } | null } | null, contract: { __typename: 'CatalogueContract', duration: string | null } | null };

export type OneOffItemFragment = { __typename: 'SalesBasketItem', reference: string | null, name: string | null, action: string | null, broadbandTechnology: string | null, offers: Array<{ code: string | null, reference: string | null } | null> | null, device: { colour: { value: string | null } | null } | null, cost: { __typename: 'CatalogueCost', currency: Types.AccountCurrencyType | null, oneOff: { __typename: 'CatalogueCharge', price: { __typename: 'CataloguePrice', main: number | null, fractional: number | null, negative: boolean | null } | null } | null } | null };


export const MonthlyItemFragmentDoc = `
    fragment monthlyItem on SalesBasketItem {
  reference
  name
  action
  offers {
    code
    reference
  }
  broadbandTechnology
  device {
    colour {
      value
    }
  }
  cost {
    recurring {
      price {
        main
        fractional
        negative
        __typename
      }
      __typename
    }
    __typename
  }
  contract {
    duration
    __typename
  }
  __typename
}
    `;
export const OneOffItemFragmentDoc = `
    fragment oneOffItem on SalesBasketItem {
  reference
  name
  action
  offers {
    code
    reference
  }
  broadbandTechnology
  device {
    colour {
      value
    }
  }
  cost {
    currency
    oneOff {
      price {
        main
        fractional
        negative
        __typename
      }
      __typename
    }
    __typename
  }
  __typename
}
    `;
export const FetchBasketDocument = `
    query FetchBasket {
  sales {
    basket {
      monthlyItems: summary(
        filter: {actions: ["PROVIDE", "MODIFY", "CEASE"], paymentType: [MONTHLY, CCA, NONE]}
      ) {
        items {
          ...monthlyItem
        }
        __typename
      }
      oneOffItems: summary(
        filter: {actions: ["PROVIDE", "REINSTATE"], excludeGrouping: TV_DELIVERY_FEE, paymentType: [ONE_OFF_PAYMENT, ONE_OFF_BILLED, CCA, NONE]}
      ) {
        items {
          ...oneOffItem
        }
        __typename
      }
      status
      __typename
    }
    __typename
  }
}
    ${MonthlyItemFragmentDoc}
${OneOffItemFragmentDoc}`;

export const useFetchBasketQuery = <
      TData = FetchBasketQuery,
      TError = unknown
    >(
      variables?: FetchBasketQueryVariables,
      options?: Omit<UseQueryOptions<FetchBasketQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<FetchBasketQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<FetchBasketQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['FetchBasket'] : ['FetchBasket', variables],
    queryFn: useBasketRequest<FetchBasketQuery, FetchBasketQueryVariables>(FetchBasketDocument).bind(null, variables),
    ...options
  }
    )};

useFetchBasketQuery.document = FetchBasketDocument;

useFetchBasketQuery.getKey = (variables?: FetchBasketQueryVariables) => variables === undefined ? ['FetchBasket'] : ['FetchBasket', variables];

export const UpdateBasketDocument = `
    mutation UpdateBasket($modifications_LOG: [ProductInput], $basketAction_LOG: BasketActionEnum) {
  sales {
    updateBasket(modifications: $modifications_LOG, basketAction: $basketAction_LOG) {
      success
      __typename
    }
    __typename
  }
}
    `;

export const useUpdateBasketMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<UpdateBasketMutation, TError, UpdateBasketMutationVariables, TContext>) => {
    
    return useMutation<UpdateBasketMutation, TError, UpdateBasketMutationVariables, TContext>(
      {
    mutationKey: ['UpdateBasket'],
    mutationFn: useBasketRequest<UpdateBasketMutation, UpdateBasketMutationVariables>(UpdateBasketDocument),
    ...options
  }
    )};

useUpdateBasketMutation.getKey = () => ['UpdateBasket'];
