import { toMirror } from 'platform/buildSettings/mirror';
import { Linking } from 'react-native';
import type { OpenInBrowser } from './port';

export const openInBrowser: OpenInBrowser = async (url) => {
  await Linking.openURL(toMirror(url));
};
