// Without the service's own kit, the app asks the service directly and draws the window itself.
export { chat } from './memory';
