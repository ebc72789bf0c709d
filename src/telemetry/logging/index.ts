export { LoggingProvider } from './LoggingProvider';
