import { createEmitter } from 'helpers/createEmitter';

/** Whose rules an installation follows. */
export type ESimPhone =
  | { os: 'ios' }
  | {
      os: 'android';
      apiLevel: number;
      /** Some installers cannot hand a confirmation code on. The system then asks for it. */
      passesConfirmationCode: boolean;
    };

export type ESimError = { code?: string | number; message?: string };

export type ESimEventName =
  | 'ON_ESIM_SETUP_SUCCESS'
  | 'ON_ESIM_SETUP_ERROR'
  | 'ON_ESIM_SETUP_CANCEL'
  | 'ON_ESIM_DOWNLOAD_SUCCESS'
  | 'ON_ESIM_DOWNLOAD_ERROR'
  /** The system needs the customer. Success or an error follows. */
  | 'ON_ESIM_DOWNLOAD_RESOLVABLE_ERROR';

export type ESimEvent = { name: ESimEventName; error?: ESimError };

export type ESimSetup = { address: string; matchingId: string; confirmationCode?: string };

/**
 * Hands an eSIM to the phone's system. The calls only begin an installation: how it ends is told
 * by an event, at any later time or never.
 */
export type ESimInstaller = {
  /** Nothing where there is no phone. */
  getPhone(): ESimPhone | undefined;
  isESimSupported(): Promise<boolean>;
  /** On iOS; told by the "SETUP" events. */
  setupESim(setup: ESimSetup): Promise<void>;
  /** On Android; told by the "DOWNLOAD" events. The activation code comes without its "LPA:". */
  downloadESimProfile(
    activationCode: string,
    switchAfterDownload: boolean,
    confirmationCode?: string,
  ): Promise<void>;
  /** Returns how to stop. */
  subscribe(listener: (event: ESimEvent) => void): () => void;
};

/** The events of one installer. */
export function createESimEvents() {
  const events = createEmitter<{ outcome: ESimEvent }>();
  return {
    subscribe: (listener: (event: ESimEvent) => void) => events.subscribe('outcome', listener),
    emit: (event: ESimEvent) => events.emit('outcome', event),
  };
}
