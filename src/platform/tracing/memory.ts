export { tracing } from './index';
