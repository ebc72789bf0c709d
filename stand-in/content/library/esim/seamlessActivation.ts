import { link, page } from '../../editor';

const deviceSupport = link.site('/help/devicesupport/');

/**
 * The content for installing an eSIM, either directly on this phone or on a different phone by QR
 * code.
 */
export const seamlessActivation = page('zuviz3.seamless.activation', () => ({
  title: 'Install an eSIM',
  pods: {
    '.content': {
      heading: 'Your eSIMs appear here when they’re ready to install',
      media: { 'zuviz3.esim': 'simSpot' },
    },

    '.decision.screen': {
      body: 'Where will you use this eSIM?',
      media: { '.media': 'eSimDevices' },
      buttons: {
        '.install.onThisDevice': 'Install on this device',
        '.install.onAnotherDevice': 'Install on another device',
      },
    },

    '.confirmation.code': {
      heading: 'Check your email',
      sub_heading: 'Enter your 4-digit confirmation code, and your phone will do the rest.',
      disclaimer: 'Keep your 4-digit confirmation code handy. Your phone will ask for it next.',
      body: 'We sent it to **{{email}}**. Stay on WiFi until your eSIM is installed.',
      buttons: {
        '.installation-support': ['Need installation support?', deviceSupport],
        '.ctaNext': 'Next',
        '.ctaInstalling': 'Installing your eSIM',
      },
    },

    '.qr': {
      sections: {
        '.install': {
          heading: 'Scan to install',
          body: 'Connect the device that needs the eSIM to WiFi, then point its camera at this code.',
          buttons: { '.cta': 'Install manually instead' },
        },
        '.confirmation': {
          body: 'Asked for a confirmation code? It’s in the email we sent you.',
        },
        '.havingTrouble': { buttons: { '.cta': 'Having trouble installing?' } },
        '.deviceSupport': { buttons: { '.cta': ['Guides for your device', deviceSupport] } },
      },
    },

    '.manual': {
      heading: 'Enter the details yourself',
      sections: {
        '.steps': {
          body: [
            '1. On the device that needs the eSIM, open **Settings** and choose **Add eSIM**.',
            '2. Choose to enter the details manually.',
            `3. Type in the address and code below, or follow [our guide for your device](${deviceSupport}).`,
          ].join('\n'),
        },
        '.share': {
          body: 'Whoever has this code can install your eSIM. Only share it with someone you trust.',
        },
      },
      buttons: { '.cta': 'Use the QR code instead' },
    },

    '.help.replace': {
      heading: 'Let’s start afresh',
      body: 'An eSIM can only be installed once. If yours stopped halfway or was deleted, order a new one. It’s free, it’s ready in moments, and you keep your number.',
      buttons: {
        order: [
          'Order a replacement eSIM',
          '/hub/mobile/sim/%%serviceInstanceId%%/replace-sim/order?simType=esim',
        ],
      },
    },

    '.help.contact': {
      heading: 'We’ll get you connected',
      body: 'Check that your device is on WiFi and up to date, then try once more. Still stuck? Our mobile team can sort it out with you.',
      buttons: { 'contact-us': ['Contact us', link.site('/help/home/orvo-mobile')] },
    },
  },
}));
