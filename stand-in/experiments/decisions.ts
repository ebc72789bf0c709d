import type { ExperimentAudience, ExperimentName } from 'telemetry/experiments/ExperimentNames';

export type Decisions = Partial<Record<ExperimentName, string>>;

const everyone = undefined;

/** The operator's experiments, with the audience of each. */
const audiences: Record<ExperimentName, ExperimentAudience | undefined> = {
  enable_vip_tab_bar_badge: everyone,
  show_recontracting_component: 'recontractEligibleCustomer',
  show_service_checker_customer_guidance_tile: everyone,
  enable_direct_url_in_bill_tile: everyone,
  enable_my_orders_experiment: 'inFlightOrders',
  change_guidance_rail_placement: 'hasCustomerGuidance',
  'sports_cross-sell_carousel': everyone,
  guidance_rail_peeking_v2: 'hasCustomerGuidance',
  enable_scheduled_visits_experiment: 'inFlightVisitsScheduled',
  kova_11324_rag_status_guidance_tile: 'hasNonGreenRagStatus',
  enable_unscheduled_visits_experiment: 'inFlightVisitsUnscheduled',
  show_my_message_tile_v2: 'hasUnreadMessages',
  show_no_payments_tile_v2: 'cancelledMandateAction',
  enable_missed_payment_in_experience_tracker_v2: 'missedPaymentCustomer',
};

export const experimentNames = Object.keys(audiences) as ExperimentName[];

/** The decisions for customers who have none of their own. Unlisted experiments are "on". */
const defaults: Decisions = { kova_11324_rag_status_guidance_tile: 'red_grey' };

/** An experiment is off for another audience than its own. Requests may omit the audience. */
export const decide = (name: ExperimentName, own: Decisions, audience?: string | null) =>
  audience && audience !== audiences[name] ? 'off' : (own[name] ?? defaults[name] ?? 'on');
