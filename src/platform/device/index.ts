import { applicationName, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import {
  brand,
  DeviceType,
  designName,
  deviceType,
  manufacturer,
  modelId,
  modelName,
  osVersion,
} from 'expo-device';
import { Dimensions, Platform } from 'react-native';
import type { Device } from './port';

// Without Huawei's kit, the manufacturer's name is the only evidence of Huawei's services.
const hasHuaweiServices = manufacturer?.toLowerCase() === 'huawei';

export const device: Device = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  systemVersion: osVersion ?? '',
  brand: brand ?? '',
  model: modelName ?? '',
  id: modelId ?? designName ?? '',
  isTablet: deviceType === DeviceType.TABLET,
  screen: Dimensions.get('screen'),
  appName: applicationName ?? '',
  version: nativeApplicationVersion ?? '',
  buildNumber: nativeBuildVersion ?? '',
  readableVersion: [nativeApplicationVersion, nativeBuildVersion].filter(Boolean).join('.'),
  hasGoogleServices: Platform.OS === 'android' && !hasHuaweiServices,
  hasHuaweiServices,
};
