import { Platform } from 'react-native';
import kit from 'react-native-wifi-reborn';
import type { WifiManager } from './port';

const isHidden = false;

// Android builds do not contain the kit; see "autolinking" in package.json.
export const wifiManager: WifiManager = {
  canJoin: () => Platform.OS === 'ios',
  connect: async (ssid) => kit.connectToSSID(ssid),
  connectProtected: async (ssid, password, isWep) =>
    kit.connectToProtectedSSID(ssid, password, isWep, isHidden),
  wifiDisconnect: async (ssid) => kit.disconnectFromSSID(ssid),
  wifiCurrentSSID: async () => kit.getCurrentWifiSSID(),
};
