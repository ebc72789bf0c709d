import { PodButton, SectionButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod, PodSection, PodText } from 'content/pod';
import { getLoadState } from 'core/loading/getLoadState';
import { ExternalLink } from 'design/icons';
import { elements, screens, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { useState } from 'react';
import { View } from 'react-native';
import { DeviceList } from '../../network/cards';
import { Devices } from '../../network/model';
import { HelpTile, ModalForm } from '../../network/views';
import { usePortForwardingDevices } from './usePortForwardingDevices';

/** Explains port forwarding, and lists the devices that have rules. */
export function PortForwardingIntro() {
  const query = usePortForwardingDevices({ hasPortForwardingRules: true });
  const { isLoading, isError } = getLoadState(query);
  const [isPulled, setIsPulled] = useState(false);
  const devices = Devices.sortAllDevices(query.data?.devicesWithPortForwarding ?? []);
  const hasPorts = devices.length > 0;

  async function handlePullToRefresh() {
    setIsPulled(true);
    await query.refetch();
    setIsPulled(false);
  }

  const next = hasPorts ? elements.addPortForward : elements.setUpAPortForward;

  return (
    <CmsModal
      cmsKey={ScreenNames.CORV_PORT_FORWARDING_INTRO_SCREEN}
      trackedScreen={screens.portForwardingIntro}
      // Shows the loading state during a refetch, so that customers who have just changed their
      // rules do not see the old ones.
      isLoading={isLoading || (query.isRefetching && !isPulled)}
      isError={isError}
      error={query.error}
      retry={query.refetch}
      onRefreshPull={handlePullToRefresh}
      testID="port-forwarding-intro-screen"
    >
      <Pod podKey={hasPorts ? '.withPorts' : '.noPorts'} analyticsName={sections.portForwarding}>
        <ModalForm buttons={<PodButton ctaKey="next" analyticsElement={next} />}>
          <PodText component="body" type="body2" />
          <PodSection sectionKey="help">
            {({ getText }) => (
              <SectionButton ctaKey="helpCta">
                {(cta) => (
                  <HelpTile
                    cta={cta}
                    iconSize={16}
                    secondIcon={ExternalLink}
                    webView={{ title: getText().heading, testID: 'port-forwarding-help-modal' }}
                    analyticsElement={elements.help}
                    testID="port-forwarding-help-tile"
                  />
                )}
              </SectionButton>
            )}
          </PodSection>
          {hasPorts && (
            <>
              <PodText component="sub_heading" type="body1" />
              <View>
                <DeviceList devices={devices} isPortForwardingScreen />
              </View>
            </>
          )}
        </ModalForm>
      </Pod>
    </CmsModal>
  );
}
