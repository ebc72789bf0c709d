import { Platform } from 'react-native';
import simCards from 'react-native-sim-cards-manager';
import { createESimEvents, type ESimError, type ESimEventName, type ESimInstaller } from './port';

const { subscribe, emit } = createESimEvents();

const failAs =
  (name: ESimEventName) =>
  ({ code, message }: ESimError) =>
    emit({ name, error: { code, message } });

// The kit returns one promise for each installation, which settles when the operating system has
// finished.
export const eSimInstaller: ESimInstaller = {
  getPhone: () =>
    Platform.OS === 'android'
      ? { os: 'android', apiLevel: Platform.Version, passesConfirmationCode: false }
      : { os: 'ios' },
  isESimSupported: async () => simCards.isEsimSupported(),

  async setupESim(setup) {
    simCards
      .setupEsim(setup)
      .then(
        (isDone) => emit({ name: isDone ? 'ON_ESIM_SETUP_SUCCESS' : 'ON_ESIM_SETUP_CANCEL' }),
        failAs('ON_ESIM_SETUP_ERROR'),
      );
  },

  // On Android, the kit reads the activation code from `confirmationCode` and ignores the other
  // fields. It always activates the new SIM, and does not report when the operating system has to
  // ask the customer.
  async downloadESimProfile(activationCode) {
    simCards
      .setupEsim({ address: '', confirmationCode: activationCode })
      .then(() => emit({ name: 'ON_ESIM_DOWNLOAD_SUCCESS' }), failAs('ON_ESIM_DOWNLOAD_ERROR'));
  },

  subscribe,
};
