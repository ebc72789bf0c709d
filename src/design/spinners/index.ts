export { BusyButton } from './BusyButton';
export { LoadingAnimation } from './LoadingAnimation';
export { LoadingSpinner } from './LoadingSpinner';
export { Shimmer } from './Shimmer';
export { Spinner } from './Spinner';
export { SpinnerOverlay } from './SpinnerOverlay';
export { SpinnerOverlayButton } from './SpinnerOverlayButton';
