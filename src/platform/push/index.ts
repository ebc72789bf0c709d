// Without the service's own kit, the recorder plays the phone's side and asks the service directly.
export { push } from './memory';
