import { type PodDraft, page } from '../../editor';

const tray = 'zuviz3.corv.hubActivation.tray';

const wait: Record<string, PodDraft> = {
  'corv.hubActivating.modal': {
    heading: 'Setting up your hub',
    sub_heading: 'Leave it switched on. This page will change as soon as you’re online.',
    picture: 'hubStarting',
    disclaimer: 'This is taking longer than it should.',
    buttons: { 'get-help': 'Get help' },
  },
  'zuviz3.corv.hubActivating.timer': { heading: 'Usually **under 10 minutes**' },
  'zuviz3.corvHubActivating.alert': {
    heading: 'Leave while your hub starts up?',
    body: 'It will carry on by itself. The Broadband tab shows when it’s ready.',
    buttons: { '.cancel': 'Stay', '.confirm': 'Leave' },
  },
};

export const activating = page('zuviz3.corvHubActivating', {
  title: 'Activation',
  pods: {
    ...wait,
    'corv.hubActivating.modal': {
      ...wait['corv.hubActivating.modal'],
      body: 'While you wait, see what it can do.',
    },
    'zuviz3.hubactivating.ztr40': {
      heading: 'Setting up your hub',
      sub_heading: 'Leave it switched on. This page will change as soon as you’re online.',
      picture: 'archedHubStarting',
      body: 'Its light will flash and it may restart once or twice while it updates. That’s all as it should be.',
    },
    [`${tray}.routerSignal`]: { heading: 'Stronger signal', media: { '.hubicon.svg': 'hubIcon' } },
    [`${tray}.intelligentWifi`]: { heading: 'Smarter WiFi', media: { '.wifiIcon': 'wifiIcon' } },
    [`${tray}.wifiProtected`]: {
      heading: 'Safer browsing',
      media: { '.securityicon': 'guardIcon' },
    },
    [`${tray}.manageDevices`]: { heading: 'Family controls', media: { '.pauseicon': 'pauseIcon' } },
  },
});

export const activatingWithoutPack = page('zuviz3.corvHubActivating.noWifiAmple', {
  title: 'Activation',
  pods: wait,
});

const withEveryHub: Record<string, PodDraft> = {
  [`${tray}.routerSignal`]: {
    heading: 'A stronger signal, further from the hub',
    picture: 'wholeHome',
    sections: [
      'Eight antennas reach through walls and floors',
      'Room for over a hundred devices at once',
      'Add a pod for the rooms that are hardest to reach',
    ],
  },
  [`${tray}.intelligentWifi`]: {
    heading: 'WiFi that looks after itself',
    picture: 'speed',
    sections: [
      'Moves to a quieter channel when the neighbours get busy',
      'Puts each device on the band that suits it best',
      'Updates itself overnight',
    ],
  },
};

export const trays = page('zuviz3.corvHubActivationTrays', {
  pods: {
    ...withEveryHub,
    [`${tray}.wifiProtected`]: {
      heading: 'Protection for every device',
      picture: 'security',
      sections: [
        'Blocks scam sites and harmful downloads',
        'Covers cameras and speakers too, with nothing to install',
        'Tells you when a device needs attention',
      ],
    },
    [`${tray}.manageDevices`]: {
      heading: 'You decide who’s online, and when',
      picture: 'family',
      sections: [
        'See everything that’s connected',
        'Pause a device, or a person, with one tap',
        'Set downtime for homework and bed',
      ],
    },
  },
});

export const traysWithoutPack = page('zuviz3.corvHubActivationTrays.noWifiAmple', {
  pods: withEveryHub,
});
