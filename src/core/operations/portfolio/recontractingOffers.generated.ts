/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useQuery, UseQueryOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
/**
 * The operation takes no variables: a value type of never means an empty object is accepted and an
 * object with a known property is a type error.
 */
export type RecontractingOffersQueryVariables = Exact<{ [key: string]: never; }>;


export type RecontractingOffersQuery = { sales: { bundles: Array<{ servicesContentKey: string | null, displayName: string | null, contractLength: number | null, offers: Array<{ id: string | null }> | null, price: { recurring: { amount: number | null, undiscountedAmount: number | null } | null, nonRecurring: { amount: number | null, undiscountedAmount: number | null } | null } | null }> | null } | null };



/**
 * Plain string sent as the query text. The compiler does not tie it to RecontractingOffersQuery,
 * so a field changed here must be changed in the type too.
 */
export const RecontractingOffersDocument = `
    query recontractingOffers {
  sales {
    bundles {
      servicesContentKey
      displayName
      offers {
        id
      }
      contractLength
      price {
        recurring {
          amount
          undiscountedAmount
        }
        nonRecurring {
          amount
          undiscountedAmount
        }
      }
    }
  }
}
    `;

export const useRecontractingOffersQuery = <
      TData = RecontractingOffersQuery,
      TError = unknown
    >(
      variables?: RecontractingOffersQueryVariables,
      options?: Omit<UseQueryOptions<RecontractingOffersQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<RecontractingOffersQuery, TError, TData>['queryKey'] }
    ) => {
    
    // The request hook runs while this object is built, so it is called on each render even if
    // options supplies another queryFn. bind fixes variables as the first argument, which pushes
    // whatever the cache passes into later positions. Options are spread last and therefore win
    // over the default key and function.
    return useQuery<RecontractingOffersQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['recontractingOffers'] : ['recontractingOffers', variables],
    queryFn: useGatewayRequest<RecontractingOffersQuery, RecontractingOffersQueryVariables>(RecontractingOffersDocument).bind(null, variables),
    ...options
  }
    )};

useRecontractingOffersQuery.document = RecontractingOffersDocument;

// Must build the same key as the hook's default. No argument gives ['recontractingOffers'], while
// {} gives the two-element ['recontractingOffers', {}].
useRecontractingOffersQuery.getKey = (variables?: RecontractingOffersQueryVariables) => variables === undefined ? ['recontractingOffers'] : ['recontractingOffers', variables];
