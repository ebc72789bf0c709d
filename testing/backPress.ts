import type { HardwareBackPressEvent } from 'react-native';

/** The event of Android's back button. */
export const backPress: HardwareBackPressEvent = { type: 'hardwareBackPress', timeStamp: 0 };
