import type { StackNavigationOptions } from '@react-navigation/stack';

/**
 * For bottom sheets, which animate themselves. A swipe to the right does not close them, because
 * they can contain carousels.
 */
export const ownAnimation: StackNavigationOptions = { animation: 'none', gestureEnabled: false };
