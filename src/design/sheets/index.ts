// These components load 1 MB of gesture and animation code. `OverlayModal` does not need it, so
// import `OverlayModal` from its own file.
export { DynamicHeightModal } from './DynamicHeightModal';
export { DynamicHeightModalCore } from './DynamicHeightModalCore';
export { useBackButton } from './useBackButton';
export { useDynamicHeightModalNavigationController } from './useDynamicHeightModalNavigationController';
