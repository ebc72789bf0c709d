import { hubOnboarding } from 'config/copy/homeWifi/installation';
import { ModalWithHeader } from 'design/frames';
import { showAlert } from 'platform/alert';
import { useReturnToHubScreen } from '../../network/opening';
import { DynamicHubOnboardingScreen } from './DynamicHubOnboardingScreen';
import { findStep } from './data/screens';
import { useInstallation } from './useInstallation';
import { useOpenStep } from './useOpenStep';

type Props = { route: { params?: { screenName?: string } } };

const { title, closeModal } = hubOnboarding;

const askBeforeClosing = (close: () => void) =>
  showAlert(closeModal.title, closeModal.body, [
    { text: closeModal.cancel, style: 'cancel' },
    { text: closeModal.continue, onPress: close },
  ]);

/**
 * Renders the installation step with the key `screenName`. Without a key, renders the first step of
 * the guide for the customer's hub.
 */
export function HubOnboarding({ route }: Props) {
  const { screenName } = route.params ?? {};
  const { firstStep, isPending, isError, error, refetch } = useInstallation({
    enabled: !screenName,
  });
  const openStep = useOpenStep({ isInGuide: true });
  useReturnToHubScreen();

  return (
    <ModalWithHeader
      title={title}
      isLoading={isPending}
      isError={!screenName && isError}
      error={error}
      retry={refetch}
      overrideClose={askBeforeClosing}
      testID="hub-onboarding"
    >
      <DynamicHubOnboardingScreen
        screen={findStep(screenName || firstStep)}
        navigateToHubOnboardingScreen={({ nextScreen }) => openStep(nextScreen)}
      />
    </ModalWithHeader>
  );
}
