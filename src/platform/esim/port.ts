import { createEmitter } from 'helpers/createEmitter';

/** The platform whose rules an installation follows. */
export type ESimPhone =
  | { os: 'ios' }
  | {
      os: 'android';
      apiLevel: number;
      /**
       * Some installers cannot pass on a confirmation code. The operating system then asks the
       * customer for it.
       */
      passesConfirmationCode: boolean;
    };

export type ESimError = { code?: string | number; message?: string };

export type ESimEventName =
  | 'ON_ESIM_SETUP_SUCCESS'
  | 'ON_ESIM_SETUP_ERROR'
  | 'ON_ESIM_SETUP_CANCEL'
  | 'ON_ESIM_DOWNLOAD_SUCCESS'
  | 'ON_ESIM_DOWNLOAD_ERROR'
  /** The operating system needs an answer from the customer. Success or an error follows. */
  | 'ON_ESIM_DOWNLOAD_RESOLVABLE_ERROR';

export type ESimEvent = { name: ESimEventName; error?: ESimError };

export type ESimSetup = { address: string; matchingId: string; confirmationCode?: string };

/**
 * Passes an eSIM to the phone's operating system. The methods only start an installation. An event
 * reports how it ended, which can be at any later time or never.
 */
export type ESimInstaller = {
  /** Undefined if the device is not a phone. */
  getPhone(): ESimPhone | undefined;
  isESimSupported(): Promise<boolean>;
  /** For iOS. The "SETUP" events report the result. */
  setupESim(setup: ESimSetup): Promise<void>;
  /**
   * For Android. The "DOWNLOAD" events report the result. Pass the activation code without its
   * "LPA:" prefix.
   */
  downloadESimProfile(
    activationCode: string,
    switchAfterDownload: boolean,
    confirmationCode?: string,
  ): Promise<void>;
  /** Returns a function that unsubscribes the listener. */
  subscribe(listener: (event: ESimEvent) => void): () => void;
};

/** Creates the events of one installer. */
export function createESimEvents() {
  const events = createEmitter<{ outcome: ESimEvent }>();
  return {
    subscribe: (listener: (event: ESimEvent) => void) => events.subscribe('outcome', listener),
    emit: (event: ESimEvent) => events.emit('outcome', event),
  };
}
