export { createHttpClient } from './index';
