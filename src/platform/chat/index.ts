// Without the service's kit, the app calls the service directly and renders the chat window itself.
export { chat } from './memory';
