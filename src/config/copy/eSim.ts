import { siteAddress } from './siteAddress';

export const eSim = {
  installYourESim: 'Install your eSIM',
  installNamedESim: (name: string) => `Install ${name}'s eSIM`,
  deviceUnsupported: 'Your device does not support eSIM',
  toast: {
    success: "%%friendlyName%%'s eSIM has been successfully installed.",
    successWithoutName: 'Your eSIM has been successfully installed.',
    error: "We couldn't complete your eSIM installation. Please try again.",
    alreadyInstalled: 'This eSIM is already installed on a device.',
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
    activationCode: { accessibilityLabel: 'Share activation code' },
  },
  qrCode: {
    accessibilityLabel: 'QR code for installing your eSIM',
    generatedOn: (date: string) => `QR code, generated ${date}`,
  },
  allowancePlan: (allowance: string) => `${allowance} plan`,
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
