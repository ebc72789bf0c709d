// Without the service's kit, the app follows only links that contain their path.
export { linkService } from './memory';
