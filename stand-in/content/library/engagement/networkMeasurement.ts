import { link, page } from '../../editor';

export const measurementOptIn = page('zuviz3.umlaut.optin', {
  pods: {
    '.content': {
      media: { '.hero': 'coverage' },
      heading: 'Help us build a better network',
      body: [
        'This app measures your signal and speed, so we can find weak spots and fix them. With your location and call status, we can see exactly where they are. We never see who you call or what you say.',
        'If you say no, we’ll carry on measuring without them. To stop it altogether, go to **Privacy Options** in your account.',
      ],
      buttons: { '.cta.yes': 'Choose permissions', '.cta.no': 'No, measure without them' },
    },
  },
});

export const measurementOptOut = page('zuviz3.umlaut.optout', {
  title: 'Network data',
  pods: {
    '.content': {
      body: [
        'This app measures the signal and speed of your mobile connection, so we can find weak spots and fix them.',
        'Switch it off, and nothing more is measured on this phone.',
      ],
      sub_heading: 'Allow data collection',
      sections: { '.guid': 'This phone’s ID' },
      buttons: {
        '.privacy': [
          'Read our privacy notice',
          link.site('/help/articles/orvo-privacy-and-cookies-notice'),
        ],
      },
    },
  },
});
