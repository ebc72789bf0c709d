import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { PodImage } from 'content/media';
import { Pod, PodText, TickList } from 'content/pod';
import { elements, screens, sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { View } from 'react-native';
import { useCorvNavigation } from '../../../network/opening';
import { ModalForm } from '../../../network/views/ModalForm';
import type { ScheduleStepProps } from '../scheduleFlow';

const { cmsKey } = ScreenRegistry.CORV_INTRODUCING_DOWNTIME_MODAL;

/** Explains downtime to customers who have no schedule yet. */
export function ScreenTimeOnboardingScreen({ route }: ScheduleStepProps) {
  const { groupId } = route.params ?? {};
  const { isInOnboarding, nav, goBack, close } = useCorvNavigation();
  const navigateToScreen = () =>
    nav({ screen: ScreenNames.CORV_PERSONALISE_SCHEDULE_MODAL, params: { groupId } });

  return (
    <CmsModal
      cmsKey={cmsKey}
      trackedScreen={
        isInOnboarding() ? screens.hubOnboardingDowntimeOnboarding : screens.downtimeOnboarding
      }
      alertPod={{ podKey: '.alert', onConfirm: close }}
      onGoBackHandle={() => goBack()}
    >
      <Pod podKey={cmsKey} analyticsName={sections.downtimeOnboarding}>
        <PodImage
          mediaKey="zuviz3.corvIntroducingProfiles"
          style={{ width: '100%', height: 210 }}
        />
        <ModalForm
          buttons={
            <PodButton
              ctaKey="create"
              analyticsElement={elements.createFirstDowntime}
              onPress={navigateToScreen}
            />
          }
        >
          <PodText component="heading" type="body1" bold />
          <View>
            <TickList />
          </View>
        </ModalForm>
      </Pod>
    </CmsModal>
  );
}
