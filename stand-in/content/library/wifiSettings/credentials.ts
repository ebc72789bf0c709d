import { link, page } from '../../editor';

export const displayWifiSettings = page('zuviz3.displayWifiSettings.screen', {
  title: 'WiFi settings',
  pods: {
    '.pod': {
      heading: 'Name and password',
      sub_heading: 'Your hub',
      sections: { 'wifi-name': 'WiFi name', 'wifi-password': 'Password' },
      buttons: {
        '.edit': 'Change name and password',
        '.helpConnectingDevices': 'Get your devices back online',
        '.share': 'Share your WiFi',
        '.advancedSettings': 'Advanced settings',
      },
    },
  },
});

export const shareWifi = page('corv.shareWiFi.modal', {
  pods: {
    'corv.shareWiFi.modal': {
      sub_heading: 'Ask your guest to point their camera at this code. No typing needed.',
      buttons: { '.more': 'More ways to share' },
    },
  },
});

export const manageWifi = page('corv.manageWiFi.screen', {
  title: 'Name and password',
  pods: {
    'corv.manageWiFi.screen': {
      sub_heading: 'After a change, each of your devices will ask for the new details once.',
      sections: {
        '.tickLength': '12 characters or more',
        '.tickCases': 'Capitals and small letters',
        '.tickNumber': 'At least one number',
        '.tickSymbol': 'A symbol, such as ! or #',
      },
      buttons: {
        '.help': [
          'Need a hand with this?',
          link.site('/help/articles/find-and-change-your-wireless-password'),
        ],
      },
    },
  },
});
