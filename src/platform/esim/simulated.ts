import axios from 'axios';
import { buildSettings } from 'platform/buildSettings';
import { recorder } from 'platform/simulation/recorder';
import { getSimulatedPhone } from 'platform/simulation/simulatedPhone';
import { createESimEvents, type ESimEventName, type ESimInstaller, type ESimPhone } from './port';

/** The simulated phone. */
export const simulatedPhone = {
  apiLevel: 35,
  passesConfirmationCode: true,
  /** The duration of each step of an installation, in milliseconds. */
  pace: 800,
};

/**
 * Confirmation codes that determine how an installation ends. With any other code, or none, it
 * succeeds.
 */
export const simulatedCodes = {
  fails: '0000',
  /**
   * On iOS, the customer cancels. On Android, the operating system asks the customer, who agrees.
   */
  isInterrupted: '1111',
  neverReports: '9999',
} as const;

type Outcomes = Record<'success' | 'failure' | 'interruption', ESimEventName>;

const outcomes: Record<ESimPhone['os'], Outcomes> = {
  ios: {
    success: 'ON_ESIM_SETUP_SUCCESS',
    failure: 'ON_ESIM_SETUP_ERROR',
    interruption: 'ON_ESIM_SETUP_CANCEL',
  },
  android: {
    success: 'ON_ESIM_DOWNLOAD_SUCCESS',
    failure: 'ON_ESIM_DOWNLOAD_ERROR',
    interruption: 'ON_ESIM_DOWNLOAD_RESOLVABLE_ERROR',
  },
};

const { subscribe, emit } = createESimEvents();

const takeAMoment = () => new Promise((resolve) => setTimeout(resolve, simulatedPhone.pace));

/** Requests the profile from the stand-in, which then marks the SIM as in use. */
const fetchProfile = (matchingId: string) =>
  axios.post(buildSettings.SIMULATED_ESIM_SERVER_URL ?? '', { matchingId }).then(
    () => true,
    () => false,
  );

async function play(os: ESimPhone['os'], matchingId: string, code?: string) {
  const { success, failure, interruption } = outcomes[os];
  if (code === simulatedCodes.neverReports) return;
  await takeAMoment();

  if (code === simulatedCodes.isInterrupted) {
    if (os === 'ios') return emit({ name: interruption });
    emit({ name: interruption, error: { code: 1, message: 'The customer has to agree first' } });
    await takeAMoment();
  }

  if (code !== simulatedCodes.fails && (await fetchProfile(matchingId))) emit({ name: success });
  else emit({ name: failure, error: { code: 2, message: 'The profile was not handed out' } });
}

/** Records whether there was a confirmation code, but never the code. */
const note = (call: string, code?: string, details?: object) =>
  recorder.note('esim', call, { ...details, withConfirmationCode: code !== undefined });

/** Simulates a phone that can install an eSIM, if a build setting asks for it. */
export const eSimInstaller: ESimInstaller = {
  getPhone() {
    const os = getSimulatedPhone();
    const { apiLevel, passesConfirmationCode } = simulatedPhone;
    return os === 'android' ? { os, apiLevel, passesConfirmationCode } : os && { os };
  },
  isESimSupported: async () => getSimulatedPhone() !== undefined,

  async setupESim({ address, matchingId, confirmationCode }) {
    note('setupESim', confirmationCode, { address });
    play('ios', matchingId, confirmationCode);
  },

  async downloadESimProfile(activationCode, switchAfterDownload, confirmationCode) {
    const [, address, matchingId = ''] = activationCode.split('$');
    note('downloadESimProfile', confirmationCode, { address, switchAfterDownload });
    play('android', matchingId, confirmationCode);
  },

  subscribe,
};
