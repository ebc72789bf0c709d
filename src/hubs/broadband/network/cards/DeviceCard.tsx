import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import type { ScreenName } from 'design/navigation';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Device, Status } from '../model';
import { useCorvNavigation } from '../opening';
import { StatusDisclosureCard } from './StatusDisclosureCard';

type Props = {
  device?: Device;
  /** Counts the device's port rules, and leads to them. */
  isPortForwardingScreen?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** One device of a list: how it is doing, and the way to its page. */
export function DeviceCard({ device, isPortForwardingScreen = false, style }: Props) {
  if (!device) return null;
  // Worked out each time: the day changes what is said of a device that has not changed.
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
      // The answer about port rules does not say whether a device is connected.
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

// Remembered, since a home may have hundreds and a search draws its list at each key.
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
      accessibilityLabel={status && `${displayName} ${status}. ${subtitle}`}
      analyticsElement={elements.deviceTile}
      onPress={() => navigate<string>(nextScreen, { reference })}
      style={style}
      testID="device-card"
    />
  );
});
