import { useRemoteSetting } from 'config/remote';
import { KovaEnvironmentVariables } from 'config/settings';
import { isTrue, noop } from 'helpers/values';
import { chat } from 'platform/chat';
import { useEffect, useState } from 'react';

const { getValue } = KovaEnvironmentVariables;

/** Starts the chat service if it is switched on. Returns whether it has started. */
export function useInitLivePerson() {
  const isSwitchedOn = useRemoteSetting('FEATURE_FLAG_ENABLE_LIVE_PERSON');
  const isExperimental = isTrue(getValue('KOVA_EXPERIMENTAL_FEATURES'));
  const [hasStarted, setHasStarted] = useState(false);

  useEffect(() => {
    if (!isSwitchedOn && !isExperimental) return;
    chat
      .initialize({
        accountID: getValue('LIVE_PERSON_ACCOUNT_ID'),
        appInstallID: getValue('LIVE_PERSON_APP_INSTALL_ID'),
      })
      .then(() => setHasStarted(true), noop);
  }, [isSwitchedOn, isExperimental]);

  return hasStarted;
}
