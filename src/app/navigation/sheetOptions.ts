import type { StackNavigationOptions } from '@react-navigation/stack';
import { ownAnimation } from 'design/navigation/ownAnimation';
import { Platform } from 'react-native';

const dimmedBackground: StackNavigationOptions = {
  cardOverlayEnabled: true,
  cardStyleInterpolator: ({ current }) => ({
    overlayStyle: { backgroundColor: 'rgba(0, 0, 0, 0.4)', opacity: current.progress },
  }),
};

/** Sheets animate themselves. Except on Android, they also dim the screen behind them. */
export const sheetOptions: StackNavigationOptions = {
  presentation: 'transparentModal',
  ...(Platform.OS === 'android' ? dimmedBackground : ownAnimation),
};
