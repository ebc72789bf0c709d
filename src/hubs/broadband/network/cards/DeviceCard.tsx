import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import type { ScreenName } from 'design/navigation';
import { elements } from 'helpers/analyticsKeys';
import { memo } from 'helpers/memo';
import { ScreenNames } from 'helpers/screens';
import type { StyleProp, ViewStyle } from 'react-native';
import { type Device, describeConnection, type Status } from '../model';
import { useCorvNavigation } from '../opening';
import { StatusDisclosureCard } from './StatusDisclosureCard';

type Props = {
  device?: Device;
  /** Shows the number of port forwarding rules, and opens the screen for them. */
  isPortForwardingScreen?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Renders one device of a list, with its status. A press opens the device's screen. */
export function DeviceCard({ device, isPortForwardingScreen = false, style }: Props) {
  if (!device) return null;
  // Computed outside the memoised card, because the text can change with the time while the device
  // stays the same.
  const subtitle = isPortForwardingScreen
    ? wifiSettings.portForwarding.numberOfActiveRules(device.numberOfPortForwardingRules)
    : (device.getConnectionSubtitleMessage(false) ?? '');
  const nextScreen = isPortForwardingScreen
    ? ScreenNames.CORV_SET_UP_PORT_FORWARD_SCREEN
    : ScreenNames.CORV_DEVICE_DETAIL_SCREEN;

  return (
    <Card
      device={device}
      subtitle={subtitle}
      // The response with the port forwarding rules does not include the connection status.
      status={isPortForwardingScreen ? undefined : device.status}
      nextScreen={nextScreen}
      style={style}
    />
  );
}

type CardProps = {
  device: Device;
  subtitle: string;
  status?: Status;
  nextScreen: ScreenName;
  style?: StyleProp<ViewStyle>;
};

// Memoised, because a search rerenders the list on each key press, with perhaps hundreds of cards.
const Card = memo(function Card({ device, subtitle, status, nextScreen, style }: CardProps) {
  const { navigate } = useCorvNavigation();
  const { displayName, icon, reference } = device;

  return (
    <StatusDisclosureCard
      title={displayName}
      isTitlePII
      subtitle={subtitle}
      icon={icon}
      status={status}
      spokenStatus={status && describeConnection(device.isOnline ? 'online' : 'offline')}
      analyticsElement={elements.deviceTile}
      onPress={() => navigate<string>(nextScreen, { reference })}
      style={style}
      testID="device-card"
    />
  );
});
