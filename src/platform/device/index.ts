import { nativeApplicationVersion } from 'expo-application';
import { brand, designName, modelId, modelName, osVersion } from 'expo-device';
import { Dimensions, Platform } from 'react-native';
import type { Device } from './port';

export const device: Device = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  systemVersion: osVersion ?? '',
  brand: brand ?? '',
  model: modelName ?? '',
  id: modelId ?? designName ?? '',
  screen: Dimensions.get('screen'),
  version: nativeApplicationVersion ?? '',
};
