export { LoadingSpinner } from './LoadingSpinner';
export { Spinner } from './Spinner';
export { SpinnerOverlayButton, type SpinnerOverlayButtonProps } from './SpinnerOverlayButton';
