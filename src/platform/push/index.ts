// Until the service's own kit is installed, nobody sends messages.
export { push } from './memory';
