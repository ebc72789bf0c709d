import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { PodSection, SectionText } from 'content/pod';
import { IconText } from 'design/tiles';
import { escapeMarkdown } from 'helpers/text';
import type { Device } from '../../../network/model';

/** Says whose rules these are, or that the hub no longer tells of that device. */
export function EditedDevice({ device }: { device?: Device }) {
  if (!device) return <IconText text={wifiSettings.portForwarding.selectedDeviceNotFound} />;

  // Any device that joins the Wi-Fi chooses its own name.
  const deviceName = escapeMarkdown(device.displayName);
  return (
    <PodSection sectionKey=".updaterules" fieldData={{ deviceName }}>
      <SectionText
        component="body"
        type="markdown"
        additionalContainerStyles={{ margin: 0 }}
        isPII
      />
    </PodSection>
  );
}
