import { deviceRename } from 'config/copy/homeWifi/devices';
import { Pod } from 'content/pod';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { IconCTA } from 'design/buttons';
import { Pencil } from 'design/icons';
import { Section, StylableSection } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { View } from 'react-native';
import {
  DeviceDetailsProvider,
  DevicePriorityActionButton,
  DeviceStatusMessage,
} from '../../controls/prioritisation/deviceStatus';
import type { Device, Hub } from '../../network/model';
import { useCorvNavigation } from '../../network/opening';
import { HardwareDetails, StatusHeader, WifiPackUpgradeTile } from '../../network/views';
import { DeviceHeaderAction } from './DeviceHeaderAction';
import { DeviceProfileDetails } from './DeviceProfileDetails';
import { ForgetDeviceButton } from './ForgetDeviceButton';

/** Shows a device's status, the actions for it, its technical details and its profile. */
export function DeviceDetails({ device, hub }: { device: Device; hub: Hub }) {
  const styles = useThemedStyles(createStyles);
  const { hasWifiPack } = useCorvane();
  const { modalNav } = useCorvNavigation();
  const { reference, connection } = device;

  const rename = () =>
    modalNav({ screen: ScreenNames.CORV_DEVICE_RENAME_MODAL, params: { reference } });

  return (
    <DeviceDetailsProvider device={device} hub={hub}>
      <Pod podKey=".pod" analyticsName={sections.deviceDetails}>
        {({ getText }) => (
          <>
            <StatusHeader
              icon={device.icon}
              status={device.status}
              subtitle={device.getConnectionSubtitleMessage()}
              subtitleNumberOfLines={3}
              isSubtitlePII
            >
              {!device.isOnline && (
                <Section name={sections.forgetDevice}>
                  <ForgetDeviceButton deviceReference={reference} />
                </Section>
              )}
              <IconCTA
                icon={Pencil}
                state="iconPrimary"
                accessibilityLabel={deviceRename.accessibilityLabel}
                analyticsElement={elements.editDevice}
                onPress={rename}
              />
            </StatusHeader>

            {hasWifiPack ? (
              <>
                <View style={styles.buttons}>
                  <DeviceHeaderAction />
                  <DevicePriorityActionButton />
                </View>
                <DeviceStatusMessage containerStyle={styles.message} />
              </>
            ) : (
              <WifiPackUpgradeTile outerStyles={styles.offer} />
            )}

            <StylableSection name={sections.deviceInformation} marginTopSize="m">
              <HardwareDetails
                title={getText().heading}
                initialState="collapsed"
                hostname={connection.hostname}
                macAddress={connection.macAddress}
                ipAddress={connection.ipAddress}
                brand={device.brand}
                model={device.model}
                operatingSystem={device.operatingSystem}
                deviceType={device.typeName}
                connectionType={device.connectionType}
                connectionPoint={device.connectedTo}
              />
            </StylableSection>

            {hasWifiPack && (
              <Section name={sections.profileTile}>
                <DeviceProfileDetails
                  device={device}
                  profile={hub.findProfileBy(device.group?.reference)}
                />
              </Section>
            )}
          </>
        )}
      </Pod>
    </DeviceDetailsProvider>
  );
}

const createStyles = themed(({ spacing }) => ({
  // Compensates for the buttons' own margins.
  buttons: { marginHorizontal: -spacing.s },
  message: { marginTop: spacing.l },
  offer: { marginTop: spacing.l, marginBottom: spacing.s },
}));
