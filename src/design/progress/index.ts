export { ProgressBar } from './ProgressBar';
export { ProgressCard } from './ProgressCard';
export { useDefaultProgressBarAnimation } from './useDefaultProgressBarAnimation';
