import { PodButton } from 'content/buttons';
import { Pod } from 'content/pod';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { useConnectDevice, useCorvNavigation } from '../../network/opening';
import { ModalForm } from '../../network/views/ModalForm';
import { TaskTile } from './TaskTile';
import { useDismissSetUp } from './useDismissSetUp';
import type { TasksDone } from './useSetUpProgress';

const alertKey = `${ScreenNames.CORV_RESUME_FEATURE_ONBOARDING_SET_UP}.pod.alert`;

/** Renders the four set-up tasks while at least one of them is open. */
export function OpenTasks({ done }: { done: TasksDone }) {
  const { onboardingNav, push, goBack } = useCorvNavigation();
  const connectDevice = useConnectDevice();
  const dismiss = useDismissSetUp();

  const activateSecurity = () =>
    onboardingNav({
      screen: ScreenNames.CORV_FEATURE_ONBOARD_ADVANCED_SECURITY,
      params: { isResumingSetup: true },
    });
  // Pushes a new navigator, because one that is already open would keep its own journey instead of
  // "Resume".
  const createProfile = () =>
    push(ScreenNames.CORV_ONBOARDING_NAVIGATOR, {
      screen: ScreenNames.CORV_INTRODUCING_PROFILES_MODAL,
      params: { journeyKey: 'Resume' },
    });

  function skip() {
    dismiss();
    goBack();
  }

  return (
    <Pod podKey=".pod" analyticsName={sections.featureOnboarding}>
      {({ getAlert }) => (
        <ModalForm
          buttons={
            <PodButton
              ctaKey=".skip"
              type="link"
              analyticsElement={elements.skip}
              onPress={() => getAlert(alertKey, skip, sections.featureOnboarding)}
              testID="skip-to-broadband"
            />
          }
        >
          <TaskTile sectionKey=".activate" isDone={done.activate} />
          <TaskTile
            sectionKey=".connect"
            isDone={done.connect}
            analyticsElement={elements.connectDevice}
            onPress={connectDevice}
          />
          <TaskTile
            sectionKey=".advance"
            isDone={done.advance}
            analyticsElement={elements.advancedSecurity}
            onPress={activateSecurity}
          />
          <TaskTile
            sectionKey=".parentalControls"
            isDone={done.parentalControls}
            analyticsElement={elements.createYourFirstProfile}
            onPress={createProfile}
          />
        </ModalForm>
      )}
    </Pod>
  );
}
