import { eSimInstaller } from 'platform/esim';
import type { ESimError, ESimEvent, ESimEventName, ESimPhone, ESimSetup } from 'platform/esim/port';
import { useEffect, useEffectEvent } from 'react';

/** What the installer reports, or how a call to it has failed. */
export type InstallationFailure = ESimError | { error: unknown };

type Options = {
  onInstallationSuccess(): void;
  onInstallationFailure(failure?: InstallationFailure): void;
  /** Only iOS tells of it. */
  onInstallationCancel?(): void;
  onAndroidResolvableError?(error?: ESimError): void;
  enableListeners: Record<ESimPhone['os'], boolean>;
};

type Download = { activationCode: string; switchAfterDownload: boolean; confirmationCode?: string };

/** Begins installations, and tells the latest callbacks how they end. Neither call ever fails. */
export function useESimInstallation({ enableListeners, ...callbacks }: Options) {
  const os = eSimInstaller.getPhone()?.os;
  const isListening = os !== undefined && enableListeners[os];

  const hear = useEffectEvent(({ name, error }: ESimEvent) => {
    const handlers: Record<ESimEventName, ((error?: ESimError) => void) | undefined> = {
      ON_ESIM_SETUP_SUCCESS: callbacks.onInstallationSuccess,
      ON_ESIM_SETUP_ERROR: callbacks.onInstallationFailure,
      ON_ESIM_SETUP_CANCEL: callbacks.onInstallationCancel,
      ON_ESIM_DOWNLOAD_SUCCESS: callbacks.onInstallationSuccess,
      ON_ESIM_DOWNLOAD_ERROR: callbacks.onInstallationFailure,
      ON_ESIM_DOWNLOAD_RESOLVABLE_ERROR: callbacks.onAndroidResolvableError,
    };
    handlers[name]?.(error);
  });

  useEffect(() => {
    if (isListening) return eSimInstaller.subscribe((event) => hear(event));
  }, [isListening]);

  async function call(installer: () => Promise<void>) {
    try {
      await installer();
    } catch (error) {
      callbacks.onInstallationFailure({ error });
    }
  }

  return {
    installESimOnIOS: (setup: ESimSetup) => call(() => eSimInstaller.setupESim(setup)),
    installESimOnAndroid: ({ activationCode, switchAfterDownload, confirmationCode }: Download) =>
      call(() =>
        eSimInstaller.downloadESimProfile(activationCode, switchAfterDownload, confirmationCode),
      ),
  };
}
