import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { QrCode } from 'design/qrCode/QrCode';
import type { Credentials } from '../useWifiCredentials';
import { toQrPayload } from './toQrPayload';

export const WifiCode = ({ ssid, password }: Credentials) => (
  <QrCode
    value={toQrPayload(ssid, password)}
    size={144}
    label={wifiSettings.shareWifi.codeAccessibilityLabel}
  />
);
