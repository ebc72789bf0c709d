import { Platform } from 'react-native';
import kit from 'react-native-wifi-reborn';
import type { WifiManager } from './port';

const isHidden = false;

/**
 * iOS refuses to join the network that the phone is on. The kit only notices this itself if the app
 * may see the location or has joined the network before.
 */
function acceptJoined(error: Error) {
  if (!/already associated/i.test(error.message)) throw error;
}

// Android builds do not contain the kit; see "autolinking" in package.json.
export const wifiManager: WifiManager = {
  canJoin: () => Platform.OS === 'ios',
  connect: async (ssid) => kit.connectToSSID(ssid),
  connectProtected: async (ssid, password, isWep) =>
    kit.connectToProtectedSSID(ssid, password, isWep, isHidden).catch(acceptJoined),
  wifiDisconnect: async (ssid) => kit.disconnectFromSSID(ssid),
  wifiCurrentSSID: async () => kit.getCurrentWifiSSID(),
};
