import { useGate } from 'core/changes/useGate';
import { type FallbackProps, loadLater } from 'design/navigation/loadLater';
import { LoadingAnimationScreen } from 'design/splash/LoadingAnimationScreen';
import { ErrorLayout } from 'design/status/ErrorLayout';
import { LoadingLayout } from 'design/status/LoadingLayout';
import type { PropsWithChildren, ReactNode } from 'react';
import { useAuthFlow } from 'telemetry/authFlow/useAuthFlow';
import { IsLookingUpPartyId } from '../../accountLinking/useLookUpPartyId';
import { AccessDenied } from './AccessDenied';
import type { OnboardingStep } from './decideOnboarding';
import { EmailMismatchScreen } from './EmailMismatchScreen';
import { useMissingPartyId } from './useMissingPartyId';
import { useOnboarding } from './useOnboarding';
import { useStartSession } from './useStartSession';

const logo = <LoadingAnimationScreen isPlaceholder />;

const Fallback = ({ failure, retry }: FallbackProps) =>
  failure ? <ErrorLayout error={failure} onPress={retry} /> : logo;

// Loaded only when needed, because these contain the web view.
const LegacyOnboardingActions = loadLater(
  () => import('engagement/onboarding/LegacyOnboardingActions'),
  Fallback,
).show('LegacyOnboardingActions');
const KEXOnboardingActions = loadLater(
  () => import('engagement/onboarding/KEXOnboardingActions'),
  Fallback,
).show('KEXOnboardingActions');

/**
 * Renders the app unless the customer has an onboarding journey to complete, or is refused. Then
 * renders that journey, or an error.
 */
export function OnboardingWrapper({ children }: PropsWithChildren) {
  const authFlow = useAuthFlow(true);
  const { step, overdue, retry, finishLegacy, setSeenEmailMismatchScreen } =
    useOnboarding(authFlow);
  const isLookingUpPartyId = useMissingPartyId(authFlow);
  useStartSession();

  const screens: Record<OnboardingStep, ReactNode> = {
    hydration: <LoadingLayout testID="app-hydration" />,
    logo,
    noProfile: <ErrorLayout error={overdue} onPress={retry} />,
    legacyJourney: <LegacyOnboardingActions onboardingFinished={finishLegacy} />,
    kexJourney: <KEXOnboardingActions />,
    accessDenied: <AccessDenied />,
    emailMismatch: <EmailMismatchScreen setSeenEmailMismatchScreen={setSeenEmailMismatchScreen} />,
    app: <IsLookingUpPartyId value={isLookingUpPartyId}>{children}</IsLookingUpPartyId>,
  };
  return screens[useGate(step, 'app')];
}
