import { page } from '../../editor';

export const labs = page('zuviz3.labsfeatures.screen', {
  title: 'Orvo Labs',
  pods: {
    '.pod': {
      heading: 'Orvo Labs',
      body: 'Try our newest ideas before anyone else. If one isn’t for you, just switch it off.',
      sections: {
        'native-vendra': {
          heading: 'New TV shop',
          sub_heading: 'Browse packs and add channels in fewer taps.',
        },
        'native-mobile-settings': {
          heading: 'Quick SIM settings',
          sub_heading: 'Change roaming and spend caps straight from your SIM.',
        },
        'device-prioritisation': {
          heading: 'WiFi priority',
          sub_heading: 'Put one device first for a call, a game or a film.',
        },
      },
    },
    '.pod.footer': {
      heading: 'Spotted a snag?',
      body: 'Quote this code when you tell us. Press and hold to copy it.',
    },
  },
});
