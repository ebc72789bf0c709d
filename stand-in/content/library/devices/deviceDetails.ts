import { avatarsPod, page } from '../../editor';
import { wifiPackOffer } from './wifiPackOffer';

const priorityNotes = {
  'prioritised-offline': '{{deviceName}} is offline. It goes first again as soon as it’s back.',
  'prioritised-wired':
    '{{deviceName}} is on a cable now, so its WiFi priority makes no difference.',
  'prioritised-paused': '{{deviceName}} has priority, but it’s paused. Wake it up to use it.',
  'prioritised-downtime': '{{deviceName}} has priority, but its profile is in downtime.',
  'not-prioritisable-offline': '{{deviceName}} is offline, so it can’t have priority.',
  'not-prioritisable-wired-connection':
    '{{deviceName}} is connected by cable, so it has no need of WiFi priority.',
  'not-prioritisable-type': 'Priority isn’t available for this kind of device.',
  'other-device-prioritised':
    '{{prioritisedDeviceName}} has priority at the moment. Only one device can go first at a time.',
  'downtime-active': 'You can pause or prioritise {{deviceName}} once its downtime has ended.',
};

export const deviceDetails = page('corv.deviceDetail.screen', {
  title: 'Device',
  pods: {
    ...avatarsPod,
    '.pod': {
      heading: 'About this device',
      buttons: {
        '.prioritiseDevice': { text: 'Prioritise this device', active: 'Checking the signal' },
        '.managePrioritisation': 'Manage priority',
      },
      sections: {
        '.profileDetails': {
          heading: 'Profile',
          buttons: {
            manageCta: { text: 'Manage', accessible_title: 'Manage this device’s profile' },
            iconCta: 'Not in a profile yet. Add it to one to share its pauses and downtime.',
          },
        },
        ...Object.fromEntries(Object.entries(priorityNotes).map(([key, body]) => [key, { body }])),
      },
    },
    '.upsellPod': wifiPackOffer,
  },
});

export const deviceMissing = page('corv.deviceDetailError.screen', {
  title: 'Device',
  pods: {
    '.pod': {
      heading: 'We can’t find that device',
      body: 'It may have been removed from your list. It will be back the next time it connects.',
      buttons: { '.returnCta': 'See all devices' },
    },
  },
});
