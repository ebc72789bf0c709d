/** Analytics locations for events outside any screen, where there is no route name. */
export const VIP_SCREEN_LOCATION = 'vip.screen';
export const VIP_DEEP_LINK_LOCATION = 'vip.deep-link.screen';

/** The group of rewards at the top of the hub. */
export const VIP_SCREEN_HERO_CAROUSEL_CONTEXT = 'hero-rewards';
