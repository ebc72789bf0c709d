// Without the service's own kit, the app asks by itself.
export { consent } from './memory';
