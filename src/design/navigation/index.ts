export { loadScreen } from './loadScreen';
export { RouteStack } from './RouteStack';
export {
  type HubProps,
  type Route,
  type ScreenName,
  withOptions,
  withoutOptions,
} from './route';
