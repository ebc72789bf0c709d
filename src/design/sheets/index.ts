export { DynamicHeightModal } from './DynamicHeightModal';
export { DynamicHeightModalCore } from './DynamicHeightModalCore';
export { OverlayModal } from './OverlayModal';
export { useDynamicHeightModalNavigationController } from './useDynamicHeightModalNavigationController';
