export { formatFullPodKeyForAdobeAnalytics, getFullPodKey, resolveKey } from './contentKeys';
export { getScreenConfig } from './getScreenConfig';
export { type ScreenEntry, type ScreenKey, ScreenNames, ScreenRegistry } from './registry';
