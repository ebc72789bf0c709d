import { ScreenRegistry } from 'helpers/screens';

/** The shows are the children of this pod. Other services use its page too. */
export const nowTrendingPageKey = ScreenRegistry.TV_PROSPECT_TRENDING_NOW_CONTENT_SCREEN.cmsKey;
export const nowTrendingCarouselPodKey = '.orvo-entertainment';
