import { buildSettings } from 'platform/buildSettings';

export const forceUpgrade = {
  key: 'zuviz3.forcedUpdate',
  heading: "It's time to update",
  subHeading: 'Please update the app',
  body: [
    'This version of the app is no longer supported.',
    'Most of our app updates work in the background to minimise disruption to you, but on some occasions we have to make bigger changes so that we can bring you great new features.',
    'Please update to the latest version of the app from the App Store.',
    'Thank you for using the My Orvo app!',
  ].join(' \n\n'),
  updateButtonText: 'Update now',
  buttonHintIOS: 'Double tap to activate',
  testId: 'force-upgrade-maintenance-mode',
  buttonTestId: 'force-upgrade-button',
  get appStore() {
    return buildSettings.APP_STORE_URL;
  },
  get appGallery() {
    return buildSettings.APP_GALLERY_URL;
  },
  get playStore() {
    return buildSettings.PLAY_STORE_URL;
  },
} as const;

export const maintenanceMode = {
  key: 'zuviz3.maintenanceMode',
  heading: 'Maintenance Mode',
  subHeading: "Hang on! We're under maintenance",
  body: 'The app is currently undergoing scheduled maintenance, we will be back shortly.',
} as const;

export const highTrafficMode = {
  key: 'zuviz3.highTrafficMode',
  heading: "We're a bit busy right now",
  subHeading: "We're experiencing unexpectedly high traffic, please try again later",
  body: "It looks like too many people are trying to access the app. We'll keep trying to get your details. Check back in a few minutes or try again later.",
} as const;

export const waitingRoom = {
  remainingTimeDefault: 'Checking place in queue...',
  remainingTimeMinutes: (minutes: number) =>
    `Please return in ${minutes} minutes to continue your journey.`,
  remainingTimeMinute: 'Please return in 1 minute to continue your journey.',
  remainingTimeDirected: 'You will be directed into the app shortly.',
  defaultMessage:
    "Unfortunately we're experiencing a high demand for My Orvo at the moment, you have been placed in a queue.",
} as const;
