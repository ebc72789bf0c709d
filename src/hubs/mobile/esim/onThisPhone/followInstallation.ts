import { rememberSignIn } from 'core/session/signInNumber';
import { noop } from 'helpers/values';
import { eSimInstaller } from 'platform/esim';
import type { ESimError, ESimEventName } from 'platform/esim/port';

/** What the installer reports, or how a call to it has failed. */
export type InstallationFailure = ESimError | { error: unknown };

export type InstallationHandlers = {
  onInstallationSuccess(): void;
  onInstallationFailure(failure?: InstallationFailure): void;
  /** Only iOS tells of it. */
  onInstallationCancel(): void;
  /** The installation goes on. */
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

// The events do not say which installation they mean, so only the latest is followed.
let stopFollowing: () => void = noop;

/** Begins an installation and tells how it ends, even if its screen has been left by then. */
export function followInstallation(begin: () => Promise<void>, handlers: InstallationHandlers) {
  const isSameSignIn = rememberSignIn();
  stopFollowing();
  const stop = eSimInstaller.subscribe(({ name, error }) => tell(handlerOf[name], error));
  stopFollowing = stop;

  function tell(handler: keyof InstallationHandlers, failure?: ESimError & { error?: unknown }) {
    if (handler !== 'onAndroidResolvableError') stop();
    if (isSameSignIn()) handlers[handler](failure);
  }

  begin().catch((error: unknown) => tell('onInstallationFailure', { error }));
}
