/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../gateway/schema';

import { useQuery, UseQueryOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
/**
 * components itself is required, though a list may contain null entries. A single input is also
 * accepted, because GraphQL turns it into a list of one.
 */
export type PersonalisationsQueryVariables = Exact<{
  components: Array<Types.PersonalisationInput | null | undefined> | Types.PersonalisationInput;
}>;


/**
 * Both the list and its entries can be null, and so can reference and experience, so filter out
 * empty entries before matching on reference.
 */
export type PersonalisationsQuery = { personalisations: Array<{ reference: string | null, experience: string | null } | null> | null };



export const PersonalisationsDocument = `
    query Personalisations($components: [PersonalisationInput]!) {
  personalisations(components: $components) {
    reference
    experience
  }
}
    `;

export const usePersonalisationsQuery = <
      TData = PersonalisationsQuery,
      TError = unknown
    >(
      variables: PersonalisationsQueryVariables,
      options?: Omit<UseQueryOptions<PersonalisationsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<PersonalisationsQuery, TError, TData>['queryKey'] }
    ) => {
    
    // The full components value goes into the key. Array order counts, so [a, b] and [b, a] give
    // two keys; keep the order stable between renders to go on using the same entry.
    return useQuery<PersonalisationsQuery, TError, TData>(
      {
    queryKey: ['Personalisations', variables],
    queryFn: useGatewayRequest<PersonalisationsQuery, PersonalisationsQueryVariables>(PersonalisationsDocument).bind(null, variables),
    ...options
  }
    )};

usePersonalisationsQuery.document = PersonalisationsDocument;

// Pass the same components, in the same order and form, as the hook received; a lone input and a
// one-item array do not give equal keys.
usePersonalisationsQuery.getKey = (variables: PersonalisationsQueryVariables) => ['Personalisations', variables];
