/** The experiments, with their names in the experimentation service. */
export const ExperimentNames = {
  ENABLE_VIP_TAB_BAR_BADGE: 'enable_vip_tab_bar_badge',
  SHOW_RECONTRACTING_COMPONENT: 'show_recontracting_component',
  SHOW_SERVICE_CHECKER_CUSTOMER_GUIDANCE_TILE: 'show_service_checker_customer_guidance_tile',
  ENABLE_DIRECT_URL_IN_BILL_TILE: 'enable_direct_url_in_bill_tile',
  ENABLE_MY_ORDERS_EXPERIMENT: 'enable_my_orders_experiment',
  CHANGE_GUIDANCE_RAIL_PLACEMENT: 'change_guidance_rail_placement',
  TV_ENABLE_CROSSSELL_CAROUSEL_ON_PDP: 'sports_cross-sell_carousel',
  ENABLE_GUIDANCE_RAIL_PEEK_V2: 'guidance_rail_peeking_v2',
  ENABLE_SCHEDULED_VISITS_EXPERIMENT: 'enable_scheduled_visits_experiment',
  RAG_STATUS_GUIDANCE_TILE: 'kova_11324_rag_status_guidance_tile',
  ENABLE_UNSCHEDULED_VISITS_EXPERIMENT: 'enable_unscheduled_visits_experiment',
  SHOW_MY_MESSAGE_TILE_V2: 'show_my_message_tile_v2',
  SHOW_NO_PAYMENTS_TILE_V2: 'show_no_payments_tile_v2',
  ENABLE_MISSED_PAYMENT_IN_EXPERIENCE_TRACKER_V2: 'enable_missed_payment_in_experience_tracker_v2',
} as const;

export type ExperimentName = (typeof ExperimentNames)[keyof typeof ExperimentNames];

/**
 * Situations that a customer can be in, such as waiting for an order. A screen can fetch the
 * decision that an experiment makes for customers in one of these situations.
 */
export const ExperimentAudiences = {
  IN_FLIGHT_ORDERS: 'inFlightOrders',
  RECONTRACT_ELIGIBLE_CUSTOMER: 'recontractEligibleCustomer',
  HAS_CUSTOMER_GUIDANCE: 'hasCustomerGuidance',
  IN_FLIGHT_VISITS_SCHEDULED: 'inFlightVisitsScheduled',
  HAS_NON_GREEN_RAG_STATUS: 'hasNonGreenRagStatus',
  IN_FLIGHT_VISITS_UNSCHEDULED: 'inFlightVisitsUnscheduled',
  CANCELLED_MANDATE_ACTION: 'cancelledMandateAction',
  HAS_UNREAD_MESSAGES: 'hasUnreadMessages',
  MISSED_PAYMENT_CUSTOMER: 'missedPaymentCustomer',
} as const;

export type ExperimentAudience = (typeof ExperimentAudiences)[keyof typeof ExperimentAudiences];

export const ExperimentDecisions = { OFF: 'off', ON: 'on' } as const;

/** @reserved Agreed with the operator, but not used yet. */
export const MultiVariateExperiments = {
  CONTROL_GROUP: 'control_group',
  V1: 'v1',
  V2: 'v2',
} as const;

/** The service statuses for which the guidance tile is shown. */
export const RagGuidanceTileVariants = { OFF: 'off', RED: 'red', RED_GREY: 'red_grey' } as const;
