import { link, type PodDraft, page } from '../../editor';

const key = 'zuviz3.devicePrioritisation';

const points = (...texts: string[]) => texts.map((body) => ({ body }));

const pitchPicture: PodDraft['media'] = { [`${key}.introduction.pod.media`]: 'speed' };
const successPicture: PodDraft['media'] = { [`${key}.success.pod.image`]: 'rocketSpot' };

const durationNotes = {
  '.dropdownError': { body: 'Choose how many hours you need.' },
  '.pausedDevice': { body: 'This device is paused. We’ll wake it up so that it can go first.' },
  '.upcomingDowntimeWithTime': {
    body: 'This device’s downtime starts at {{scheduleStartTime}}. It will go offline then, even with priority.',
    buttons: { manageDowntimeSchedule: 'Manage downtime' },
  },
};

export const prioritisation = page(key, ({ local }) => ({
  title: 'Device Priority',
  pods: {
    '.introduction.pod': {
      media: pitchPicture,
      sub_heading: 'Put one device in the fast lane',
      sections: points(
        'Keep a video call, a game or a film smooth when the WiFi is busy',
        'Choose one device, and how many hours it goes first',
        'Everything else at home stays online',
      ),
      buttons: { '.cta': { text: 'Get started', active: 'Checking the signal' } },
    },
    '.upsell.pod': {
      media: pitchPicture,
      sub_heading: 'Go first with WiFi Ample',
      sections: points(
        'Give one device priority when the WiFi is busy',
        'Pause any device, and plan breaks for bedtime',
        `Add it for ${local('£4', '€4')} a month, and cancel any time`,
      ),
      buttons: { '.cta': ['Get WiFi Ample', link.site('/broadband/wifi-ample')] },
    },
    '.prioritiseDevice.pod': {
      body: 'One device at a time can go first on your WiFi.',
      buttons: {
        '.learnMore': ['How does priority work?', link.site('/help/articles/device-priority')],
      },
      sections: {
        '.selectDevice': { heading: 'Which device needs it?', sub_heading: 'Filter by type' },
        '.noDevicesError': {
          body: 'None of your devices can use priority yet. Connect a phone, computer, console or TV, and it will show up here.',
        },
        '.noDeviceSelectedError': { body: 'Choose a device to continue.' },
      },
    },
    '.prioritiseDuration.pod': {
      body: 'How long should it go first? Choose up to {{maxPrioritisationDuration}}. You can stop whenever you like.',
      sections: {
        ...durationNotes,
        '.dropdown': { heading: 'Duration', body: 'Choose a duration' },
        '.summary': {
          heading: 'Summary',
          body: '{{prioritisedDevice}} will have priority until {{prioritisedUntilTime}}.',
        },
      },
      buttons: {
        '.confirm': 'Prioritise device',
        '.confirmActive': 'Prioritising',
        '.confirmPaused': 'Wake up and prioritise',
      },
    },
    '.prioritiseDevice.alert': {
      heading: 'Put this device first?',
      body: 'Your other devices may be a little slower while the WiFi is busy.',
      buttons: { '.cancel': 'Not now', '.confirm': 'Prioritise' },
    },
    '.success.pod': {
      heading: 'You’re in the fast lane',
      body: '{{prioritisedDeviceName}} has priority until {{prioritisedUntilTime}}.',
      media: successPicture,
      buttons: { '.close': 'Done' },
    },
    '.managePrioritisation.pod': {
      sub_heading: '{{deviceName}} goes first',
      body: 'Priority ends by itself. To put another device first, end it now.',
      sections: {
        '.over7hours': {
          body: 'Priority is close to its limit. You can add more time later.',
        },
        '.wiredConnection': {
          body: 'This device is on a cable now, so more WiFi priority wouldn’t help it.',
        },
        '.offline': { body: 'You can only add time while a prioritised device is online.' },
      },
      buttons: {
        '.endPrioritisation': 'End priority',
        '.ending': 'Ending',
        '.extendTime': 'Add more time',
      },
    },
    '.extendDuration.pod': {
      body: 'Need a little longer? You can add up to {{maxPrioritisationDuration}}.',
      sections: {
        ...durationNotes,
        '.dropdown': { heading: 'Extend by', body: 'Choose extra time' },
        '.durationNotSelectedSummary': {
          heading: 'Summary',
          body: '{{prioritisedDevice}} has priority until {{currentPrioritisation}}.',
        },
        '.summary': {
          heading: 'Summary',
          body: '{{prioritisedDevice}} will have priority until {{prioritisedUntilTime}} instead of {{currentPrioritisation}}.',
        },
      },
      buttons: {
        '.confirm': 'Extend priority',
        '.confirmActive': 'Extending',
        '.confirmPaused': 'Wake up and extend',
      },
    },
    '.extendSuccess.pod': {
      heading: 'More time added',
      body: '{{prioritisedDeviceName}} now has priority until {{prioritisedUntilTime}}.',
      media: successPicture,
      buttons: { '.close': 'Done' },
    },
    '.prioritisationEnded.pod': {
      heading: 'Priority ended',
      body: '{{deviceName}} is sharing the WiFi equally with your other devices again.',
      buttons: { '.closeCta': 'Done' },
    },
  },
}));
