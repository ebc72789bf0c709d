import { HighlightType } from 'core/gateway/schema';
import type { CustomerGuidanceAndActionsQuery as Highlights } from 'core/operations/customerGuidanceAndActions.generated';
import { isDefined } from 'helpers/values';

export type ActionHighlight = NonNullable<NonNullable<Highlights['customerActions']>[number]>;
export type GuidanceHighlight = NonNullable<NonNullable<Highlights['customerGuidance']>[number]>;
export type Highlight = ActionHighlight | GuidanceHighlight;

// The kinds of highlights that need special treatment.
export const CANCELLED_MANDATE_TILE_ID = 'CANCELLED_MANDATE';
export const UNREAD_MESSAGES_TILE_ID = 'UNREAD_MESSAGES';
export const FAILED_PAYMENT_TILE_ID = 'FAILED_PAYMENT';
export const IN_FLIGHT_ORDERS_ID = 'IN_FLIGHT_ORDERS';
export const SCHEDULED_VISITS_ID = 'IN_FLIGHT_VISITS_SCHEDULED';
export const UNSCHEDULED_VISITS_ID = 'IN_FLIGHT_VISITS_UNSCHEDULED';

const selectActions = <Entry extends Highlight>(list: readonly (Entry | null)[] | null) =>
  (list ?? []).filter(isDefined).filter(({ type }) => type === HighlightType.Action);

/**
 * Returns only the highlights that ask for an action. Home does not show alerts and
 * recommendations.
 */
export const getCustomerGuidanceAndActions = (response: Highlights) => ({
  customerActions: selectActions(response.customerActions),
  customerGuidance: selectActions(response.customerGuidance),
});
