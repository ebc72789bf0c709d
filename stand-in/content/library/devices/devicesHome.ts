import { page } from '../../editor';
import { wifiPackOffer } from './wifiPackOffer';

export const devicesHome = page('corv.devices.screen', {
  title: 'My devices',
  pods: {
    'corv.devices.screen': {
      heading: 'Your network',
      disclaimer:
        'Your hub is offline, so we can’t see your devices. Check that it’s plugged in and switched on, then give it five minutes.',
    },
    '.upsellPod': wifiPackOffer,
    '.devicesSegment': {
      sections: {
        '.connected': {
          heading: 'Online',
          body: 'Nothing is online right now. Devices appear here as soon as they join your WiFi.',
        },
        '.disconnected': {
          heading: 'Offline',
          body: 'Everything is online. Devices that are switched off or out of the house appear here.',
        },
        '.searchForADevice': 'Search for a device',
        '.connectADevice': 'Connect a device',
      },
    },
  },
});

export const searchDevices = page('zuviz3.corv.searchDevices', {
  title: 'Find a device',
  pods: {
    '.pod': {
      sections: {
        '.placeholder': { body: 'Search by name' },
        '.emptySearch': {
          heading: 'Nothing found for “{{searchText}}”',
          sub_heading:
            'Check the spelling, or try fewer letters. A new device may still go by its maker’s name.',
          body: 'Connect a new device',
        },
      },
    },
  },
});
