export { ErrorLayout } from './ErrorLayout';
export { LoadingLayout } from './LoadingLayout';
export { OfflineWarning } from './OfflineWarning';
export { StatusLayout } from './StatusLayout';
export { SuccessLayout } from './SuccessLayout';
