// Without the service's own kit, the recorder notes what it would get.
export { survey } from './memory';
