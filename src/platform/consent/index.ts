// Until the service's own kit is installed, the app asks by itself.
export { consent } from './memory';
