import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { PodSection, SectionText } from 'content/pod';
import { IconText } from 'design/tiles';
import { escapeMarkdown } from 'helpers/text';
import type { Device } from '../../../network/model';

/** Names the device whose rules are edited, or says that the hub no longer lists the device. */
export function EditedDevice({ device }: { device?: Device }) {
  if (!device) return <IconText text={wifiSettings.portForwarding.selectedDeviceNotFound} />;

  // Escaped, because any device that joins the Wi-Fi chooses its own name, which might contain
  // Markdown.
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
