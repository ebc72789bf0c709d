import type { StackNavigationOptions } from '@react-navigation/stack';
import { Platform } from 'react-native';

const dimmedBackground: StackNavigationOptions = {
  cardOverlayEnabled: true,
  cardStyleInterpolator: ({ current }) => ({
    overlayStyle: { backgroundColor: 'rgba(0, 0, 0, 0.4)', opacity: current.progress },
  }),
};

/** A sheet moves by itself and, except on Android, dimmedBackground what lies behind it. */
export const sheetOptions: StackNavigationOptions = {
  presentation: 'transparentModal',
  ...(Platform.OS === 'android' ? dimmedBackground : { animation: 'none' }),
};
