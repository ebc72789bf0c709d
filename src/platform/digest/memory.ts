export { digest } from './index';
