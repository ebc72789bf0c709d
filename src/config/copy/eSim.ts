import { siteAddress } from './siteAddress';

export const eSim = {
  installYourESim: 'Install your eSIM',
  deviceUnsupported: 'Your device does not support eSIM',
  toast: {
    success: "%%friendlyName%%'s eSIM has been successfully installed.",
    error: "We couldn't complete your eSIM installation. Please try again.",
  },
  confirmationCode: {
    inputTitle: 'Confirmation code',
    error: 'Please enter the 4-digit code',
    alert: {
      title: 'You’re about to leave the My Orvo App',
      body: 'The eSIM installation will be completed by your device’s operating system.',
      cancel: 'Cancel',
      continue: 'Continue',
    },
  },
  share: {
    button: { accessibilityLabel: 'share button' },
  },
  needInstallationSupport: {
    title: 'Need installation support?',
    get url() {
      return siteAddress('/help/devicesupport/');
    },
  },
  installOnAnotherDevice: {
    error: { buttonText: 'Try Again' },
  },
  manualInstall: {
    sharePanel: {
      SMDPAddress: 'SM-DP+ Address',
      activationCode: 'Activation code',
    },
  },
} as const;
