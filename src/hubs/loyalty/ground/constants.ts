/** Where events are said to come from when there is no route to name. */
export const VIP_SCREEN_LOCATION = 'vip.screen';
export const VIP_DEEP_LINK_LOCATION = 'vip.deep-link.screen';

/** The group of rewards that the hub opens with. */
export const VIP_SCREEN_HERO_CAROUSEL_CONTEXT = 'hero-rewards';
