import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { PodImage } from 'content/media';
import { Pod, PodText } from 'content/pod';
import { useAppDispatch } from 'core/store';
import { actions, CorvaneUserInteractionKey } from 'core/store/corvaneSlice';
import { spacingScale } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useCorvNavigation } from '../../network/opening';
import { ModalForm } from '../../network/views/ModalForm';

const entry = ScreenRegistry.CORV_FEATURE_ONBOARD_CONNECT_WIFI;
const { SEEN_CONNECT_DEVICES_SCREEN } = CorvaneUserInteractionKey;

/**
 * Shows where to find the new Wi-Fi's name and password, for phones that the app cannot connect.
 */
export function ConnectDeviceWifiDetailsScreen() {
  const dispatch = useAppDispatch();
  const { onboardingNav } = useCorvNavigation();
  const next = () => onboardingNav({ screen: ScreenNames.CORV_CONNECT_MORE_DEVICES });

  useEffect(() => {
    dispatch(actions.setUserInteraction({ key: SEEN_CONNECT_DEVICES_SCREEN }));
  }, [dispatch]);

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
