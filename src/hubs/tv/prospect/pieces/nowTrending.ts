import { ScreenRegistry } from 'helpers/screens';

/**
 * The content page with the trending shows, which are the children of its carousel pod. Other
 * services use the page too.
 */
export const nowTrendingPageKey = ScreenRegistry.TV_PROSPECT_TRENDING_NOW_CONTENT_SCREEN.cmsKey;
export const nowTrendingCarouselPodKey = '.orvo-entertainment';
