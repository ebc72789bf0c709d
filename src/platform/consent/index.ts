// Without the service's kit, the app renders the consent screens itself.
export { consent } from './memory';
