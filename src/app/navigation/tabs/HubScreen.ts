/** The names of the hubs, as customers see them. */
export const HubScreen = {
  Home: 'Home',
  Mobile: 'Mobile',
  TV: 'TV',
  Broadband: 'Broadband',
  PROTECT: 'Protect',
  SMART_HOME: 'Smart Home',
  VIP: 'VIP',
} as const;

export type HubScreen = (typeof HubScreen)[keyof typeof HubScreen];
