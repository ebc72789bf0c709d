// Without the service's own kit, the recorder notes what it would get.
export { audience } from './memory';
