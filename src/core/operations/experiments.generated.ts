/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../gateway/schema';

import { useQuery, UseQueryOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
export type ExperimentsQueryVariables = Exact<{
  input: Types.ExperimentsInput;
}>;


export type ExperimentsQuery = { experimentation: { experiments: Array<{ decision: string | null, experimentName: string, variables: Array<
        | { key: string, stringValue: string | null }
        | { key: string, boolValue: boolean | null }
        | { key: string, intValue: number | null }
        | { key: string, floatValue: number | null }
      > | null }> | null } | null };



export const ExperimentsDocument = `
    query Experiments($input: ExperimentsInput!) {
  experimentation {
    experiments(input: $input) {
      decision
      experimentName
      variables {
        key
        ... on StringValue {
          stringValue: value
        }
        ... on BooleanValue {
          boolValue: value
        }
        ... on IntegerValue {
          intValue: value
        }
        ... on FloatValue {
          floatValue: value
        }
      }
    }
  }
}
    `;

export const useExperimentsQuery = <
      TData = ExperimentsQuery,
      TError = unknown
    >(
      variables: ExperimentsQueryVariables,
      options?: Omit<UseQueryOptions<ExperimentsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<ExperimentsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<ExperimentsQuery, TError, TData>(
      {
    queryKey: ['Experiments', variables],
    queryFn: useGatewayRequest<ExperimentsQuery, ExperimentsQueryVariables>(ExperimentsDocument).bind(null, variables),
    ...options
  }
    )};

useExperimentsQuery.document = ExperimentsDocument;

useExperimentsQuery.getKey = (variables: ExperimentsQueryVariables) => ['Experiments', variables];
