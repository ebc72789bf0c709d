import { extenderDetails } from 'config/copy/homeWifi/devices';
import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { PodButton } from 'content/buttons';
import { PodSection } from 'content/pod';
import { IconCTA } from 'design/buttons';
import { ExternalLink, Pencil } from 'design/icons';
import { themed, useThemedStyles } from 'design/theme';
import { InfoTile } from 'design/tiles';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { Devices, type Extender } from '../../network/model';
import { useCorvNavigation } from '../../network/opening';
import { HardwareDetails, SectionDivider, StatusHeader } from '../../network/views';
import { ConnectedDevices } from './ConnectedDevices';
import { ConnectPodButton } from './ConnectPodButton';
import { usePodFlows } from './usePodFlows';

type Props = { extender: Extender };

export function RegisteredExtender({ extender }: Props) {
  const styles = useThemedStyles(createStyles);
  const { rename, showPlacementTips } = usePodFlows();

  return (
    <>
      <StatusHeader
        icon={extender.icon}
        status={extender.connectionStatus}
        subtitle={extender.connectionDisplayStatus}
      >
        <IconCTA
          icon={Pencil}
          state="iconPrimary"
          accessibilityLabel={extenderDetails.renameAccessibilityLabel}
          onPress={() => rename(extender.reference)}
        />
      </StatusHeader>
      {extender.isOnline && (
        <PodSection sectionKey=".placementTips" analyticsName={sections.podPlacementTips}>
          {({ getText }) => (
            <InfoTile
              text={getText().body}
              secondIcon={ExternalLink}
              analyticsElement={elements.podPlacementTips}
              onPress={showPlacementTips}
              containerStyle={styles.tile}
            />
          )}
        </PodSection>
      )}
      <PodSection sectionKey=".extenderInformation" analyticsName={sections.extenderInformation}>
        {({ getText }) => (
          <>
            {!extender.isOnline && <WaysBackOnline extender={extender} />}
            <HardwareDetails
              title={getText().body}
              initialState="collapsed"
              connectionType={extender.connection.connectionTypeDisplay}
              connectionPoint={extender.connectedTo}
              macAddress={extender.connection.macAddress}
              firmware={extender.hardwareDetails?.firmwareVersion}
            />
          </>
        )}
      </PodSection>
      <SectionDivider />
      <PodSection sectionKey=".connectedDevices" analyticsName={sections.connectedDevices}>
        <ConnectedDevices devices={Devices.sortAllDevices(extender.devices.onlineDevices)} />
      </PodSection>
    </>
  );
}

function WaysBackOnline({ extender }: Props) {
  const styles = useThemedStyles(createStyles);
  const { navigate } = useCorvNavigation();
  const title = wifiSettings.manageWifi.alert.changeSettings.learnMore;

  return (
    <>
      <ConnectPodButton
        ctaKey={extender.hasPreviouslyConnected ? '.reconnectPod' : '.connectPod'}
        reference={extender.reference}
      />
      <PodButton ctaKey=".problemSetup">
        {({ text = '', url }) => (
          <InfoTile
            text={text}
            analyticsElement={elements.problemSettingUpPod}
            onPress={() => navigate(ScreenNames.WEB_VIEW_MODAL, { title, url })}
            containerStyle={styles.tile}
          />
        )}
      </PodButton>
    </>
  );
}

const createStyles = themed(({ spacing }) => ({
  tile: { marginTop: spacing.m, marginBottom: spacing.s },
}));
