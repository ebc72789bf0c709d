import { CmsScreenWithHeader } from 'content/frames';
import { Pod } from 'content/pod';
import { Section } from 'design/press';
import { sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { decodeCorvUnicodeString } from 'helpers/text';
import { Devices, type Hub, HubIcon } from '../../network/model';
import { useHubPage } from '../../network/provider';
import { HardwareDetails, SectionDivider, StatusHeader } from '../../network/views';
import { ConnectedDevices } from './ConnectedDevices';

/** Shows the hub's status, its technical details and the devices connected directly to it. */
export function HubDetailScreen() {
  const { hub, frame, refresh } = useHubPage({ isInTab: true });
  return (
    <CmsScreenWithHeader
      {...frame}
      cmsKey={ScreenRegistry.CORV_HUB_DETAIL_SCREEN}
      title={decodeCorvUnicodeString(hub?.hubName) || undefined}
      isTitlePII
      goBack
      onRefreshPull={refresh}
      testID="hub-detail-screen"
    >
      {hub && <HubDetails hub={hub} />}
    </CmsScreenWithHeader>
  );
}

const HubDetails = ({ hub }: { hub: Hub }) => (
  <Pod podKey=".pod">
    {({ getText }) => (
      <>
        <StatusHeader
          icon={HubIcon}
          status={hub.connectionStatus}
          subtitle={hub.connectionDisplayStatus}
        />
        <Section name={sections.hubInformation}>
          <HardwareDetails
            title={getText().sub_heading}
            initialState="collapsed"
            macAddress={hub.macAddress}
            vendor={hub.hardwareDetails.vendor}
            hardwareVersion={hub.hardwareDetails.hardwareVersion}
            modelName={hub.hardwareDetails.modelName}
            firmware={hub.hardwareDetails.firmwareVersion}
          />
        </Section>
        <SectionDivider />
        <Section name={sections.connectedDevices}>
          <ConnectedDevices devices={Devices.sortAllDevices(hub.devices.onlineDevices)} />
        </Section>
      </>
    )}
  </Pod>
);
