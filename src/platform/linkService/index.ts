// Without the service's own kit, only links that spell out their path are followed.
export { linkService } from './memory';
