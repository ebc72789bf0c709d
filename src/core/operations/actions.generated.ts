/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useQuery, UseQueryOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
export type ActionsQueryVariables = Exact<{
  context: string;
}>;


export type ActionsQuery = { actions: Array<{ name: string | null } | null> | null };



export const ActionsDocument = `
    query Actions($context: String!) {
  actions(context: $context) {
    name
  }
}
    `;

export const useActionsQuery = <
      TData = ActionsQuery,
      TError = unknown
    >(
      variables: ActionsQueryVariables,
      options?: Omit<UseQueryOptions<ActionsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<ActionsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<ActionsQuery, TError, TData>(
      {
    queryKey: ['Actions', variables],
    queryFn: useGatewayRequest<ActionsQuery, ActionsQueryVariables>(ActionsDocument).bind(null, variables),
    ...options
  }
    )};

useActionsQuery.document = ActionsDocument;

useActionsQuery.getKey = (variables: ActionsQueryVariables) => ['Actions', variables];
