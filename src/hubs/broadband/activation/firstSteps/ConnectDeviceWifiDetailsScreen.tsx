import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { PodImage } from 'content/media';
import { Pod, PodText } from 'content/pod';
import { spacingScale } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { View } from 'react-native';
import { useCorvNavigation } from '../../network/opening';
import { ModalForm } from '../../network/views/ModalForm';
import { useStopOfferingConnection } from '../useStopOfferingConnection';

const entry = ScreenRegistry.CORV_FEATURE_ONBOARD_CONNECT_WIFI;

/**
 * Shows where to find the new Wi-Fi's name and password, for phones that the app cannot connect.
 */
export function ConnectDeviceWifiDetailsScreen() {
  const { onboardingNav } = useCorvNavigation();
  const next = () => onboardingNav({ screen: ScreenNames.CORV_CONNECT_MORE_DEVICES });
  useStopOfferingConnection();

  return (
    <CmsModal cmsKey={entry} alertPod={{ podKey: '.alert' }} testID="connect-device-wifi-screen">
      <Pod podKey={entry.name} analyticsName={sections.hubOnboardingConnectDevice}>
        <ModalForm
          buttons={<PodButton ctaKey=".next" analyticsElement={elements.next} onPress={next} />}
        >
          <PodImage mediaKey=".qrCard" />
          <View style={{ gap: spacingScale.m }} testID="activated-screen">
            <PodText component="sub_heading" type="screenSubHeading" center />
            <PodText component="body" type="screenSubHeading" center />
          </View>
        </ModalForm>
      </Pod>
    </CmsModal>
  );
}
