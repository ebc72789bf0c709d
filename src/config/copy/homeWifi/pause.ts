export const pauseDevice = {
  durationsAccessibilityLabel: 'Choose how long to pause',
  selectableDurations: [
    { title: 'Until I wake it up', value: 'undefined' },
    { title: '30 Minutes', value: 'PT30M' },
    { title: '1 Hour ', value: 'PT1H' },
    { title: '2 Hours', value: 'PT2H' },
    { title: 'Set a custom timer', value: '-1' },
  ],
  customTimeCTAText: 'Set',
  customTimeErrorText: 'Please select a custom time',
  modal: {
    header: 'Set custom pause time',
    button: 'Set timer',
  },
  successToastMessage: 'Device paused',
} as const;

export const pauseProfile = { successToastMessage: 'All devices paused' } as const;

export const devicePrioritisation = {
  deviceNameFallback: 'Your device',
  manageAccessibilityLabel: 'Manage prioritisation',
  durationTitle: 'Device Priority',
  manageTitle: 'Manage Prioritisation',
  next: 'Next',
  noDevices: 'No devices found.',
  alreadyTaken: 'A device already has priority. Please end that priority first.',
  prioritised: (device: string) => `${device} now has priority`,
  ended: (device: string) => `${device} no longer has priority`,
  hours: (count: number) => `${count} ${count === 1 ? 'hour' : 'hours'}`,
  webPageTitles: {
    upgrade: 'Upgrade Your Broadband',
    learnMore: 'Learn More',
    connectionTips: 'Connection Tips',
  },
} as const;
