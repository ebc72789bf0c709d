import { LoadingAnimationScreen } from 'design/splash/LoadingAnimationScreen';
import { measurement } from 'platform/measurement';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { Interlude } from '../Interlude';
import { decideMeasurement } from './decideMeasurement';
import { switchByRules } from './switchMeasurement';
import { useUmlautConstants } from './useUmlautConstants';

const loadOptIn = () => import('./UmlautOptInScreen');

/** Switches network measurement on or off, and asks for its permissions the first time. */
export const UmlautProvider = ({ children }: PropsWithChildren) =>
  measurement.isAvailable() ? <Gate>{children}</Gate> : children;

function Gate({ children }: PropsWithChildren) {
  const { canEnableSDK, isUserInCohort, deviceConfig, firebaseConfig, isLoading } =
    useUmlautConstants();
  const [isClosed, setIsClosed] = useState(false);
  const close = () => setIsClosed(true);

  useEffect(() => {
    switchByRules({ canEnableSDK, isUserInCohort });
  }, [canEnableSDK, isUserInCohort]);

  if (isLoading) return <LoadingAnimationScreen isPlaceholder />;
  const decision = decideMeasurement({ canEnableSDK, isUserInCohort, ...deviceConfig });
  if (decision !== 'onAndAsk' || isClosed) return children;
  return (
    <Interlude load={loadOptIn} onUnavailable={close}>
      {({ UmlautOptInScreen }) => (
        <UmlautOptInScreen permissions={firebaseConfig.permissions} onClose={close} />
      )}
    </Interlude>
  );
}
