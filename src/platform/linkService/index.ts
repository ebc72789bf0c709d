// Until the service's own kit is installed, only links that spell out their path are followed.
export { linkService } from './memory';
