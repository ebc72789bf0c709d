import { getSignInSignal } from 'core/session/currentSignIn';
import { noop } from 'helpers/values';
import { eSimInstaller } from 'platform/esim';
import type { ESimError, ESimEventName } from 'platform/esim/port';

/** An error that the installer reported, or one that a call to it threw. */
export type InstallationFailure = ESimError | { error: unknown };

export type InstallationHandlers = {
  onInstallationSuccess(): void;
  onInstallationFailure(failure?: InstallationFailure): void;
  /** Called only on iOS. */
  onInstallationCancel(): void;
  /** Called when the customer has to confirm something. The installation continues. */
  onAndroidResolvableError(error?: ESimError): void;
};

const handlerOf: Record<ESimEventName, keyof InstallationHandlers> = {
  ON_ESIM_SETUP_SUCCESS: 'onInstallationSuccess',
  ON_ESIM_SETUP_ERROR: 'onInstallationFailure',
  ON_ESIM_SETUP_CANCEL: 'onInstallationCancel',
  ON_ESIM_DOWNLOAD_SUCCESS: 'onInstallationSuccess',
  ON_ESIM_DOWNLOAD_ERROR: 'onInstallationFailure',
  ON_ESIM_DOWNLOAD_RESOLVABLE_ERROR: 'onAndroidResolvableError',
};

// Only the latest installation has a listener, because the installer's events do not say which
// installation they belong to.
let stopFollowing: () => void = noop;

/**
 * Starts an installation and calls the handlers when it ends, even if the customer has left the
 * screen. Does not call them after a sign-out.
 */
export function followInstallation(start: () => Promise<void>, handlers: InstallationHandlers) {
  const signIn = getSignInSignal();
  stopFollowing();
  const stop = eSimInstaller.subscribe(({ name, error }) => notify(handlerOf[name], error));
  stopFollowing = stop;

  function notify(handler: keyof InstallationHandlers, failure?: ESimError & { error?: unknown }) {
    if (handler !== 'onAndroidResolvableError') stop();
    if (!signIn.aborted) handlers[handler](failure);
  }

  start().catch((error: unknown) => notify('onInstallationFailure', { error }));
}
