import { ExperimentNames } from './ExperimentNames';

export const EXPERIMENTATION_SERVICE = 'experimentation-service';

export const SQUADS = {
  BILLING: 'Bills and Payments',
  BROADBAND: 'Broadband',
  ENGAGEMENT: 'Engagement',
  HOME: 'Home',
  LOYALTY: 'Loyalty',
  MOBILE: 'Mobile',
  ORDERS: 'Orders',
  PLATFORM: 'App Platform',
  RETENTION: 'Retention',
  SERVICE: 'Help and Service',
  TV: 'TV',
} as const;

const flag = (
  name: keyof typeof ExperimentNames,
  owner: keyof typeof SQUADS,
  expiry: string,
  description: string,
) => ({
  key: ExperimentNames[name],
  description,
  type: EXPERIMENTATION_SERVICE,
  overridable: true,
  expiry,
  owners: [SQUADS[owner]],
});

/**
 * Documents each experiment with its owner and planned end. The app itself does not read this list.
 */
export const experimentFlags = {
  enableVipTabBarBadge: flag(
    'ENABLE_VIP_TAB_BAR_BADGE',
    'LOYALTY',
    '2026/03/01',
    'Shows a badge on the VIP tab.',
  ),
  showRecontractingComponent: flag(
    'SHOW_RECONTRACTING_COMPONENT',
    'RETENTION',
    '2026/01/10',
    'Offers a new contract on the product settings screen.',
  ),
  showServiceCheckerCustomerGuidanceTile: flag(
    'SHOW_SERVICE_CHECKER_CUSTOMER_GUIDANCE_TILE',
    'SERVICE',
    '2026/03/01',
    'Adds the service checker to the guidance carousel.',
  ),
  enableDirectUrlInBillTile: flag(
    'ENABLE_DIRECT_URL_IN_BILL_TILE',
    'BILLING',
    '2025/10/25',
    'Opens the product’s own bill from the bill tile, instead of the bill hub.',
  ),
  enableMyOrdersExperiment: flag(
    'ENABLE_MY_ORDERS_EXPERIMENT',
    'ORDERS',
    '2025/11/17',
    'Adds the customer’s orders to the guidance carousel.',
  ),
  changeGuidanceRailPlacement: flag(
    'CHANGE_GUIDANCE_RAIL_PLACEMENT',
    'HOME',
    '2025/12/05',
    'Moves the guidance rail.',
  ),
  tvEnableCrossSellCarouselOnPdp: flag(
    'TV_ENABLE_CROSSSELL_CAROUSEL_ON_PDP',
    'TV',
    '2026/02/28',
    'Shows the cross-sell carousel on a TV product’s page.',
  ),
  enableGuidanceRailPeekV2: flag(
    'ENABLE_GUIDANCE_RAIL_PEEK_V2',
    'HOME',
    '2026/05/30',
    'Shows more of the neighbouring cards in the guidance rail.',
  ),
  enableScheduledVisitsExperiment: flag(
    'ENABLE_SCHEDULED_VISITS_EXPERIMENT',
    'SERVICE',
    '2026/02/28',
    'Adds a tile for scheduled engineer visits.',
  ),
  ragStatusGuidanceTile: flag(
    'RAG_STATUS_GUIDANCE_TILE',
    'BROADBAND',
    '2026/06/18',
    'Adds a tile for customers whose service status is red, or red or grey.',
  ),
  enableUnscheduledVisitsExperiment: flag(
    'ENABLE_UNSCHEDULED_VISITS_EXPERIMENT',
    'SERVICE',
    '2026/02/28',
    'Adds a tile for visits that still need a date.',
  ),
  showMyMessageTileV2: flag(
    'SHOW_MY_MESSAGE_TILE_V2',
    'ENGAGEMENT',
    '2026/05/30',
    'Shows a heading for new messages on the messages tile.',
  ),
  showNoPaymentsTileV2: flag(
    'SHOW_NO_PAYMENTS_TILE_V2',
    'BILLING',
    '2026/05/30',
    'Shows the app’s own heading and text on the no-payments tile.',
  ),
  enableMissedPaymentInExperienceTrackerV2: flag(
    'ENABLE_MISSED_PAYMENT_IN_EXPERIENCE_TRACKER_V2',
    'BILLING',
    '2026/06/30',
    'Shows a missed payment in the guidance carousel instead of among the actions.',
  ),
};
