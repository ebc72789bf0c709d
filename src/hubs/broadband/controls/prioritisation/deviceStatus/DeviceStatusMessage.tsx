import { PodSection } from 'content/pod';
import { IconText } from 'design/tiles';
import { processBlock } from 'helpers/contentTemplates';
import { decodeCorvUnicodeString } from 'helpers/text';
import type { StyleProp, ViewStyle } from 'react-native';
import { useDeviceDetails } from './DeviceDetailsProvider';
import { decideStatusMessage } from './statusMessages';

const useGetDeviceStatusContentKey = () => decideStatusMessage(useDeviceDetails());

/**
 * Explains why the device cannot be prioritised, or why its priority has no effect. Use it inside
 * the pod of the device page.
 */
export function DeviceStatusMessage({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const { deviceName, prioritisedDeviceName } = useDeviceDetails();
  const contentKey = useGetDeviceStatusContentKey();
  if (!contentKey) return null;

  // Decode each name on its own. The decoder fails on a text with line breaks, which the CMS text
  // may contain.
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
