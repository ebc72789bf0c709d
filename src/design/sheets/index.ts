export { DynamicHeightModal } from './DynamicHeightModal';
export { DynamicHeightModalCore } from './DynamicHeightModalCore';
export { OverlayModal } from './OverlayModal';
export { useBackButton } from './useBackButton';
export { useDynamicHeightModalNavigationController } from './useDynamicHeightModalNavigationController';
