/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../gateway/schema';

import { useQuery, UseQueryOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
export type CustomerGuidanceAndActionsQueryVariables = Exact<{
  channel?: string | null | undefined;
  customerGuidanceContext?: string | null | undefined;
  customerActionContext?: string | null | undefined;
}>;


export type CustomerGuidanceAndActionsQuery = { customerActions: Array<{ id: string | null, trackingId: string | null, contentId: string | null, heading: string | null, subHeading: string | null, description: string | null, icon: string | null, category: string | null, type: Types.HighlightType | null, location: string | null, behaviours: Array<Types.HighlightBehaviour> | null, severity: { level: Types.HighlightSeverityLevel | null } | null, cta: { text: string | null, href: string | null, id: string | null } | null, actionable: { id: string | null } | null } | null> | null, customerGuidance: Array<{ id: string | null, trackingId: string | null, contentId: string | null, heading: string | null, subHeading: string | null, description: string | null, icon: string | null, category: string | null, type: Types.HighlightType | null, timestamp: string | null, location: string | null, behaviours: Array<Types.HighlightBehaviour> | null, severity: { level: Types.HighlightSeverityLevel | null } | null, cta: { text: string | null, href: string | null, id: string | null } | null } | null> | null };



export const CustomerGuidanceAndActionsDocument = `
    query CustomerGuidanceAndActions($channel: String, $customerGuidanceContext: String, $customerActionContext: String) {
  customerActions: highlights(channel: $channel, context: $customerActionContext) {
    id
    trackingId
    contentId
    heading
    subHeading
    description
    severity {
      level
    }
    icon
    category
    cta {
      text
      href
      id
    }
    type
    location
    behaviours
    actionable {
      id
    }
  }
  customerGuidance: highlights(
    channel: $channel
    context: $customerGuidanceContext
  ) {
    id
    trackingId
    contentId
    heading
    subHeading
    description
    severity {
      level
    }
    icon
    category
    cta {
      text
      href
      id
    }
    type
    timestamp
    location
    behaviours
  }
}
    `;

export const useCustomerGuidanceAndActionsQuery = <
      TData = CustomerGuidanceAndActionsQuery,
      TError = unknown
    >(
      variables?: CustomerGuidanceAndActionsQueryVariables,
      options?: Omit<UseQueryOptions<CustomerGuidanceAndActionsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<CustomerGuidanceAndActionsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<CustomerGuidanceAndActionsQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['CustomerGuidanceAndActions'] : ['CustomerGuidanceAndActions', variables],
    queryFn: useGatewayRequest<CustomerGuidanceAndActionsQuery, CustomerGuidanceAndActionsQueryVariables>(CustomerGuidanceAndActionsDocument).bind(null, variables),
    ...options
  }
    )};

useCustomerGuidanceAndActionsQuery.document = CustomerGuidanceAndActionsDocument;

useCustomerGuidanceAndActionsQuery.getKey = (variables?: CustomerGuidanceAndActionsQueryVariables) => variables === undefined ? ['CustomerGuidanceAndActions'] : ['CustomerGuidanceAndActions', variables];
