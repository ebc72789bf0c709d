export { createIcon, type IconDrawing, type IconProps } from './createIcon';
export { type IconState, IconStateNames } from './iconStates';
export * from './icons';
export { ThemedIcon } from './ThemedIcon';
