import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Device } from '../model';
import { useCorvNavigation } from '../opening';
import { StatusDisclosureCard } from './StatusDisclosureCard';

type Props = {
  device?: Device;
  /** Counts the device's port rules, and leads to them. */
  isPortForwardingScreen?: boolean;
  style?: StyleProp<ViewStyle>;
};

// Remembered, since a home may have hundreds and a search draws its list at each key.
export const DeviceCard = memo(function DeviceCard(props: Props) {
  const { device, isPortForwardingScreen = false, style } = props;
  const { navigate } = useCorvNavigation();
  if (!device) return null;

  const { displayName, icon, reference } = device;
  // The answer about port rules does not say whether a device is connected.
  const status = isPortForwardingScreen ? undefined : device.status;
  const subtitle = isPortForwardingScreen
    ? wifiSettings.portForwarding.numberOfActiveRules(device.numberOfPortForwardingRules)
    : (device.getConnectionSubtitleMessage(false) ?? '');
  const nextScreen = isPortForwardingScreen
    ? ScreenNames.CORV_SET_UP_PORT_FORWARD_SCREEN
    : ScreenNames.CORV_DEVICE_DETAIL_SCREEN;

  return (
    <StatusDisclosureCard
      title={displayName}
      isTitlePII
      subtitle={subtitle}
      icon={icon}
      status={status}
      accessibilityLabel={status && `${displayName} ${status}. ${subtitle}`}
      analyticsElement={elements.deviceTile}
      onPress={() => navigate(nextScreen, { reference })}
      style={style}
      testID="device-card"
    />
  );
});
