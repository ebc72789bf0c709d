import { link, page } from '../../editor';

export const activated = page('zuviz3.corvHubActivated', {
  title: 'Activation',
  pods: {
    'zuviz3.corv.HubActivated': {
      heading: 'Your hub is online',
      sub_heading: 'Now let’s get you on your new WiFi.',
      media: { 'activated.main': 'devicesOnline' },
      sections: {
        '.pod.section.previousWifiSettings': {
          body: 'We’re moving your WiFi name, password and settings over from your old hub. Your devices will reconnect by themselves within a few minutes.',
        },
      },
      buttons: {
        'connect-to-wifi': { text: 'Connect to WiFi', active: 'Connecting' },
        skip: ['I’m already connected', link.push('CORV_CONNECT_MORE_DEVICES')],
      },
    },
  },
});
