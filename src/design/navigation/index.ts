export { ComingSoonScreen } from './ComingSoonScreen';
export { loadScreen } from './loadLater';
export { RouteStack } from './RouteStack';
export {
  type HubProps,
  type Route,
  type ScreenName,
  withOptions,
  withoutOptions,
} from './route';
