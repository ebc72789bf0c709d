// Without the service's kit, the recorder simulates the phone and calls the service directly.
export { push } from './memory';
