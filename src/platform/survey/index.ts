// Without the service's kit, the recorder stores what would have been sent.
export { survey } from './memory';
