export { LoadingAnimation } from './LoadingAnimation';
export { LoadingSpinner } from './LoadingSpinner';
export { Shimmer } from './Shimmer';
export { Spinner } from './Spinner';
export { SpinnerOverlayButton, type SpinnerOverlayButtonProps } from './SpinnerOverlayButton';
