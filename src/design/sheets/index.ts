// These bring 1 MB of gestures and movements. `OverlayModal` needs none, and is imported by itself.
export { DynamicHeightModal } from './DynamicHeightModal';
export { DynamicHeightModalCore } from './DynamicHeightModalCore';
export { useBackButton } from './useBackButton';
export { useDynamicHeightModalNavigationController } from './useDynamicHeightModalNavigationController';
