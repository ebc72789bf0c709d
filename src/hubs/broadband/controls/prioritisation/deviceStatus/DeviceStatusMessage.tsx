import { PodSection } from 'content/pod';
import { IconText } from 'design/tiles';
import { processBlock } from 'helpers/contentTemplates';
import { decodeCorvUnicodeString } from 'helpers/text';
import type { StyleProp, ViewStyle } from 'react-native';
import { useDeviceDetails } from './DeviceDetailsProvider';
import { decideStatusMessage } from './statusMessages';

const useGetDeviceStatusContentKey = () => decideStatusMessage(useDeviceDetails());

/**
 * Explains why the device cannot be prioritised, or why its priority has no effect. Use this
 * component inside the content pod of the device page.
 */
export function DeviceStatusMessage({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const { deviceName, prioritisedDeviceName } = useDeviceDetails();
  const contentKey = useGetDeviceStatusContentKey();
  if (!contentKey) return null;

  // Decodes each name separately and not the whole message, because the decoder fails on line
  // breaks, which the message from the CMS might contain.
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
