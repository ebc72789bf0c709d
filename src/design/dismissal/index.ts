export { Dismissable } from './Dismissable';
export { DismissButton } from './DismissButton';
export { DismissibleCarousel } from './DismissibleCarousel';
