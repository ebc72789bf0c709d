import { link, page } from '../../editor';

export const installOnOtherDevice = page('zuviz3.mobile.esim.install', () => ({
  title: 'Install your eSIM',
  pods: {
    '.qr.code.install': {
      heading: 'Scan to install',
      body: [
        '1. Connect the device that needs the eSIM to WiFi.',
        '2. Point its camera at the code below.',
        '3. Enter the confirmation code we sent to **{{contactEmail}}**.',
      ].join('\n'),
      sections: { '.note': { body: 'This code works once, on one device. Keep it to yourself.' } },
      buttons: { '.secondary': 'Enter details manually' },
    },

    '.manual.installation': {
      heading: 'Enter the details yourself',
      body: [
        '1. On the device that needs the eSIM, open **Settings** and choose **Add eSIM**.',
        '2. Choose to enter the details manually.',
        '3. Type or paste in what it asks for.',
      ].join('\n'),
      sections: {
        '.important-note': {
          body: '**Keep your eSIM once it’s installed.** If you delete it, you’ll need to order a new one.',
        },
      },
      buttons: { '.cta': 'Use the QR code instead' },
    },

    '.shared': {
      buttons: {
        '.support.entry': ['Need installation support?', link.site('/help/devicesupport/')],
      },
    },
  },
}));
