import { readUmlautConfig, UmlautStatus, useRemoteSetting } from 'config/remote';
import { useTrackedUserProducts } from 'core/customer/useTrackedUserProducts';
import { useHasElapsed } from 'core/loading/useHasElapsed';
import { useAppSelector } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import { NON_SCREEN_LOCATIONS } from 'helpers/events';
import { measurement } from 'platform/measurement';
import { useEffect, useMemo, useState } from 'react';
import { LONGEST_WAIT } from '../useSkipUnavailable';
import { checkProductHoldingMatch } from './decideMeasurement';
import { logFailure } from './logFailure';
import { readStatus } from './storedStatus';

export const parseFirebaseConfig = (text: string) =>
  readUmlautConfig(text, logFailure('Umlaut: Failed to parse firebase config'));

/** Returns the facts that decide whether this phone measures the network. */
export function useUmlautConstants() {
  const isAndroid = measurement.isAvailable();
  const { umlautConsent } = useAppSelector(selectUserConsents);
  const isRolledOut = useRemoteSetting('UMLAUT_ROLLOUT_ENABLED');
  const configText = useRemoteSetting('UMLAUT_CONFIG');
  const firebaseConfig = useMemo(() => parseFirebaseConfig(configText), [configText]);
  const products = useTrackedUserProducts(
    {},
    { enabled: isAndroid },
    NON_SCREEN_LOCATIONS.UMLAUT_CONSENT,
  );
  const hasTimedOut = useHasElapsed(LONGEST_WAIT);

  // The stored status from before the opt-in screen appears. The provider changes the stored status
  // while the screen is open, and using the new one would close the screen too early.
  const [deviceConfig, setDeviceConfig] = useState<{ status?: UmlautStatus }>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: reads the status again when the consent changes.
  useEffect(() => {
    if (isAndroid) readStatus().then((status) => setDeviceConfig({ status }));
  }, [isAndroid, umlautConsent]);

  const canEnableSDK = Boolean(umlautConsent && firebaseConfig.enabled);
  // Only wait for the products if the customer may be asked for permissions.
  const mayBeAsked = canEnableSDK && isRolledOut && deviceConfig?.status === UmlautStatus.INACTIVE;

  return {
    isAndroid,
    canEnableSDK,
    deviceConfig,
    firebaseConfig,
    isUserInCohort: isRolledOut && checkProductHoldingMatch(firebaseConfig, products.data),
    isLoading: !deviceConfig || (mayBeAsked && products.isLoading && !hasTimedOut),
  };
}
