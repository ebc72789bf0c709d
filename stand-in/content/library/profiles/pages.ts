import { avatarsPod, page } from '../../editor';

export const profilesHome = page('corv.groupsHome.screen', {
  title: 'Profiles',
  pods: {
    ...avatarsPod,
    '.pod': {
      heading:
        'A profile gathers one person’s devices, so you can pause them all for dinner or give them a bedtime.',
      sub_heading: 'Your profiles',
      buttons: { '.createProfile': 'Create a profile' },
    },
  },
});

export const profile = page('corv.groupDetail.screen', {
  title: 'Profile',
  pods: {
    ...avatarsPod,
    '.pod': {
      media: { '.default': 'dayBackdrop', '.paused': 'mistBackdrop', '.downtime': 'nightBackdrop' },
      buttons: {
        '.pauseAllDevices': 'Pause all devices',
        '.wakeUp': { text: 'Wake up all devices', active: 'Waking up' },
      },
    },
    '.alert.wakeUpDevicesAlert': {
      heading: 'Wake up all devices?',
      body: 'They’ll be back on the WiFi straight away. Any downtime schedule starts again at its usual time.',
      buttons: { '.cancel': 'Not now', '.confirm': 'Wake up' },
    },
  },
});
