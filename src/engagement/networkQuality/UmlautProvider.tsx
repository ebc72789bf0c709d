import { LoadingAnimationScreen } from 'design/splash/LoadingAnimationScreen';
import { measurement } from 'platform/measurement';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { LazyScreen } from '../LazyScreen';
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
  const [isOpen, setIsOpen] = useState(false);
  const open = () => setIsOpen(true);

  // Measuring starts together with the question. A customer who did not see it, for example because
  // it failed to load, is thus asked at the next start.
  const [isAsked, setIsAsked] = useState(false);
  useEffect(() => {
    switchByRules({ canEnableSDK, isUserInCohort: isAsked });
  }, [canEnableSDK, isAsked]);

  // The opt-in screen must not replace an app that is already open. In that case, the customer is
  // asked at the next start.
  const mayBeAsked = isUserInCohort && !isOpen;
  const decision = decideMeasurement({ canEnableSDK, isUserInCohort: mayBeAsked, ...deviceConfig });
  if (!isOpen && !isLoading && decision !== 'onAndAsk') open();

  if (isOpen) return children;
  if (isLoading) return <LoadingAnimationScreen isPlaceholder />;
  return (
    <LazyScreen load={loadOptIn} onUnavailable={open}>
      {({ UmlautOptInScreen }) => (
        <UmlautOptInScreen
          permissions={firebaseConfig.permissions}
          onShow={() => setIsAsked(true)}
          onClose={open}
        />
      )}
    </LazyScreen>
  );
}
