import { countOf } from './countOf';

export const wifiSettings = {
  shareWifi: {
    shareWifiMessage: (name: string, password: string) =>
      `WiFi name - ${name}, Password: ${password}`,
    codeAccessibilityLabel: 'QR code for joining your WiFi',
    copiedInstead: 'WiFi name and password copied. Paste them into a message.',
  },
  security: { successToastMessage: 'Changes made successfully' },
  dmz: {
    validation: {
      outOfRange: 'The final part of the IP Address must be between 1 and 253.',
      sameIP: 'The DMZ IP address cannot be the same as your hub IP address',
    },
    changeToastMessage: 'Changes made successfully',
    enableToastMessage: 'DMZ enabled',
    disableToastMessage: 'DMZ disabled',
    turnedOff: 'The DMZ has been turned off in the meantime. To use it again, turn it on first.',
  },
  portForwarding: {
    selectedDeviceNotFound: 'The selected device could not be found',
    validation: {
      errors: {
        overlapsExistingPort: (deviceName: string) =>
          `This port is already assigned to ${deviceName}`,
        overlapsExistingRange: (deviceName: string) =>
          `One or more ports within this range are already assigned to ${deviceName}`,
        invalidRange: 'Port range invalid',
        overlapNewPort: 'This port is already assigned',
        overlapNewRange: 'One or more ports within this range are already assigned',
        range: (lowest: number, highest: number) =>
          `Port numbers must be within the range of ${lowest} and ${highest}`,
      },
    },
    summaryOfPorts: {
      portNumbers: (start: number, end: number, isRange: boolean) =>
        `${start} ${isRange ? `- ${end}` : ''} `,
      protocol: (protocol: 'TCP' | 'UDP' | 'TCP_AND_UDP') =>
        protocol === 'TCP_AND_UDP' ? 'TCP/UDP' : protocol,
    },
    numberOfActiveRules: (count: number) => `${countOf(count, 'rule')} active`,
    added: (count = 0) => `Port forward ${count === 1 ? 'rule' : 'rules'} added`,
    updated: 'Changes made successfully',
    deleted: 'Port forward rules deleted',
    openedElsewhere: 'Some of these ports have been assigned in the meantime. Please check them.',
  },
  manageWifi: {
    helpTitle: 'WiFi Settings Help',
    successToastMessage: 'Changes saved successfully',
    form: {
      ssidTitle: 'WiFi name',
      passwordTitle: 'Password',
      ssidAccessibilityLabel: 'Enter wifi network name',
      passwordAccessibilityLabel: 'Enter password',
      submitButtonTitle: 'Save changes',
      submitButtonInProgressTitle: 'Saving changes',
      cancelButtonTitle: 'Cancel',
      passwordStrengthBulletTitle: 'What makes a strong password?',
      passwordStrengthBulletAccessibilityLabel: 'What makes a strong password',
      passwordStrengthTitle: 'Password strength:',
      passwordStrength: ["Doesn't meet minimum strength", 'Weak', 'Fair', 'Good', 'Strong'],
    },
    alert: {
      unsavedChanges: {
        title: 'Are you sure you want to cancel?',
        body: "Your changes won't be saved.",
        confirmButtonTitle: 'Yes',
        cancelButtonTitle: 'No',
      },
      changeSettings: {
        title: 'Are you sure?',
        body: 'Changing your WiFi settings may disconnect this device and all others using this WiFi network. Are you sure you want to continue?',
        continueButtonTitle: 'Continue',
        cancelButtonTitle: 'Cancel',
        learnMore: 'Learn more',
      },
      error: {
        heading: 'A network error has occurred',
        body: 'Please try again',
        cta: 'Cancel',
      },
    },
    passwordError: {
      tooShort: 'Password must be 8 characters or more',
      tooLong: 'Password cannot exceed 64 characters',
      hasSpace: 'Spaces are not allowed',
    },
    ssidError: {
      tooShort: 'Name is required',
      tooLong: 'Name cannot exceed 32 characters',
    },
    asciiError: 'Invalid character entered',
    prefixError: (prefix: string) => `Cannot start with ${prefix}`,
    emptySpace: 'an empty space',
    blacklistError: (word: string) => `Cannot contain ${word}`,
  },
} as const;
