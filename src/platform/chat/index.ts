// Until the service's own kit is installed, nobody answers.
export { chat } from './memory';
