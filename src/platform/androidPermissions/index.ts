// biome-ignore lint/correctness/useReactNativePlatformComponents: only called on Android, and a port has one file for both phones.
import { PermissionsAndroid } from 'react-native';
import type { AndroidPermissions } from './port';

export const androidPermissions: AndroidPermissions = {
  isGranted: (permission) => PermissionsAndroid.check(permission),
  async request(permissions) {
    const answers = await PermissionsAndroid.requestMultiple(permissions);
    return permissions.filter((name) => answers[name] === PermissionsAndroid.RESULTS.GRANTED);
  },
};
