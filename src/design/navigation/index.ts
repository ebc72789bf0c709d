export { loadScreen } from './loadScreen';
export { RouteStack } from './RouteStack';
export {
  type Destination,
  type HubProps,
  type Route,
  type ScreenName,
  toDestination,
  withOptions,
  withoutOptions,
} from './route';
