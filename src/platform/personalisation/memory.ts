export { personalisation } from './index';
