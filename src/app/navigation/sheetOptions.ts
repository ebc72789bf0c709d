import type { StackNavigationOptions } from '@react-navigation/stack';
import { Platform } from 'react-native';

/** A sheet moves by itself; only what lies behind it darkens, which iOS leaves to the sheet too. */
export const sheetOptions: StackNavigationOptions = {
  presentation: 'transparentModal',
  cardOverlayEnabled: Platform.OS !== 'ios',
  cardStyleInterpolator: ({ current }) => ({
    overlayStyle: { backgroundColor: 'rgba(0, 0, 0, 0.4)', opacity: current.progress },
  }),
};
