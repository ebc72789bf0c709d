/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../gateway/schema';

import { useMutation, UseMutationOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
export type PrimeAuthorizationMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * Null can appear at identity, primeAuthorization, actions and even an action's name, so callers
 * need to handle each before comparing against ActionsEnum.
 */
export type PrimeAuthorizationMutation = { identity: { primeAuthorization: { actions: Array<{ name: Types.ActionsEnum | null }> | null } | null } | null };



export const PrimeAuthorizationDocument = `
    mutation primeAuthorization {
  identity {
    primeAuthorization {
      actions {
        name
      }
    }
  }
}
    `;

export const usePrimeAuthorizationMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<PrimeAuthorizationMutation, TError, PrimeAuthorizationMutationVariables, TContext>) => {
    
    // Unlike the query hooks, the request function is passed without bind: variables arrive when
    // the mutation is triggered, not when the component renders. Spreading options last lets a
    // caller add callbacks, and also lets it replace mutationKey or mutationFn.
    return useMutation<PrimeAuthorizationMutation, TError, PrimeAuthorizationMutationVariables, TContext>(
      {
    mutationKey: ['primeAuthorization'],
    mutationFn: useGatewayRequest<PrimeAuthorizationMutation, PrimeAuthorizationMutationVariables>(PrimeAuthorizationDocument),
    ...options
  }
    )};

// Constant key equal to the hook's default mutationKey; it does not reflect a mutationKey passed
// through options.
usePrimeAuthorizationMutation.getKey = () => ['primeAuthorization'];
