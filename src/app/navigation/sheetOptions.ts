import type { StackNavigationOptions } from '@react-navigation/stack';
import { Platform } from 'react-native';

const darkens: StackNavigationOptions = {
  cardOverlayEnabled: true,
  cardStyleInterpolator: ({ current }) => ({
    overlayStyle: { backgroundColor: 'rgba(0, 0, 0, 0.4)', opacity: current.progress },
  }),
};

/** A sheet moves by itself and, except on Android, darkens what lies behind it. */
export const sheetOptions: StackNavigationOptions = {
  presentation: 'transparentModal',
  ...(Platform.OS === 'android' ? darkens : { animation: 'none' }),
};
