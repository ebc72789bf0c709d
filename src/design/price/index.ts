export { getPriceAccessibilityLabel } from './getPriceAccessibilityLabel';
export { Price, type PriceProps } from './Price';
