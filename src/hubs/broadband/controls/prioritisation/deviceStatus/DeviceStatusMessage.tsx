import { PodSection } from 'content/pod';
import { IconText } from 'design/tiles';
import { processBlock } from 'helpers/contentTemplates';
import { decodeCorvUnicodeString } from 'helpers/text';
import type { StyleProp, ViewStyle } from 'react-native';
import { useDeviceDetails } from './DeviceDetailsProvider';
import { decideStatusMessage } from './statusMessages';

const useGetDeviceStatusContentKey = () => decideStatusMessage(useDeviceDetails());

/** Explains what stands between a device and its priority. For the device page's pod. */
export function DeviceStatusMessage({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const { deviceName, prioritisedDeviceName } = useDeviceDetails();
  const contentKey = useGetDeviceStatusContentKey();
  if (!contentKey) return null;

  // One by one: a line break in the editors' text would keep the whole from being decoded.
  const names = {
    deviceName: decodeCorvUnicodeString(deviceName),
    prioritisedDeviceName: decodeCorvUnicodeString(prioritisedDeviceName),
  };

  return (
    <PodSection sectionKey={contentKey} style={containerStyle}>
      {({ getText }) => (
        <IconText text={processBlock(getText().body, [], [], names)} iconSize={18} isPII />
      )}
    </PodSection>
  );
}
