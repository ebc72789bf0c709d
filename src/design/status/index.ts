export { ErrorLayout } from './ErrorLayout';
export { StatusLayout } from './StatusLayout';
