import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { loadLater } from 'design/navigation/loadLater';
import { CSMaskWrapper } from 'design/text';
import { View } from 'react-native';
import type { Credentials } from '../useWifiCredentials';
import { toQrPayload } from './toQrPayload';

const SIZE = 144;

// A script of its own, however many screens come to offer the code.
const QrCode = loadLater(
  () => import('react-native-qrcode-svg'),
  () => null,
).show('default');

export const WifiCode = ({ ssid, password }: Credentials) => (
  <CSMaskWrapper isPII>
    <View
      accessible
      role="img"
      aria-label={wifiSettings.shareWifi.codeAccessibilityLabel}
      style={{ alignSelf: 'center', width: SIZE, height: SIZE }}
    >
      <QrCode value={toQrPayload(ssid, password)} size={SIZE} />
    </View>
  </CSMaskWrapper>
);
