/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useMutation, UseMutationOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
/**
 * All four inputs are optional and nullable, so the type also accepts an empty object and cannot
 * enforce that some identifier is given. GraphQL treats an omitted variable and an explicit null
 * as different inputs.
 */
export type StartJourneyMutationVariables = Exact<{
  decisionId?: string | null | undefined;
  intent?: string | null | undefined;
  recommendationId?: string | null | undefined;
  shortCode?: string | null | undefined;
}>;


/**
 * The returned intent is an object carrying a locale, not the string sent as the intent variable.
 * The sessionId can be null even when start itself is present.
 */
export type StartJourneyMutation = { sales: { journeyManagement: { start: { sessionId: string | null, intent: { locale: string | null } | null } | null } | null } | null };



export const StartJourneyDocument = `
    mutation startJourney($decisionId: String, $intent: String, $recommendationId: String, $shortCode: String) {
  sales {
    journeyManagement {
      start(
        decisionId: $decisionId
        intent: $intent
        recommendationId: $recommendationId
        shortCode: $shortCode
      ) {
        sessionId
        intent {
          locale
        }
      }
    }
  }
}
    `;

export const useStartJourneyMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<StartJourneyMutation, TError, StartJourneyMutationVariables, TContext>) => {
    
    // One hook instance can start journeys with different inputs, because variables are supplied
    // per call to the mutation function.
    return useMutation<StartJourneyMutation, TError, StartJourneyMutationVariables, TContext>(
      {
    mutationKey: ['startJourney'],
    mutationFn: useGatewayRequest<StartJourneyMutation, StartJourneyMutationVariables>(StartJourneyDocument),
    ...options
  }
    )};

// The key carries no variables, so journeys started with different inputs share it.
useStartJourneyMutation.getKey = () => ['startJourney'];
