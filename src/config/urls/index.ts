export { type NavigationRecord, parseNavigationUrl } from './appLinks';
export { KOVAV2LinkOverrides } from './contentLinks';
export { environmentUrl, externalLinkUrls, shouldProvideDevUrl } from './environmentUrl';
