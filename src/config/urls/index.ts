export { type NavigationRecord, parseNavigationUrl } from './appLinks';
export { KOVAV2LinkOverrides } from './contentLinks';
export { environmentUrl, shouldProvideDevUrl } from './environmentUrl';
