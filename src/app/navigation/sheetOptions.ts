import type { StackNavigationOptions } from '@react-navigation/stack';
import { Platform } from 'react-native';

const dimmedBackground: StackNavigationOptions = {
  cardOverlayEnabled: true,
  cardStyleInterpolator: ({ current }) => ({
    overlayStyle: { backgroundColor: 'rgba(0, 0, 0, 0.4)', opacity: current.progress },
  }),
};

/**
 * Sheets animate themselves. Except on Android, they also dim the screen behind them. A swipe to the
 * right does not close them, because they can contain carousels.
 */
export const sheetOptions: StackNavigationOptions = {
  presentation: 'transparentModal',
  ...(Platform.OS === 'android' ? dimmedBackground : { animation: 'none', gestureEnabled: false }),
};
