export {
  extractNameForAnalytics,
  extractSectionNameForAnalytics,
  formatFullPodKeyForAdobeAnalytics,
  getFullPodKey,
  resolveKey,
} from './contentKeys';
export { getScreenConfig } from './getScreenConfig';
export { getScreenTitle } from './getScreenTitle';
export { type ScreenEntry, type ScreenKey, ScreenNames, ScreenRegistry } from './registry';
