import { type MediaDraft, type PodDraft, page } from '../../editor';

const ways = (device: string, picture: MediaDraft): PodDraft => ({
  heading: `Connect your ${device}`,
  picture,
  sections: {
    '.wps': {
      heading: 'The quickest way',
      sub_heading: 'One press, and no password to type.',
      buttons: { '.cta': 'Use the WPS button' },
    },
    '.wifi': {
      heading: 'With your WiFi password',
      sub_heading: 'Choose your network in the WiFi menu, and type the password.',
      buttons: { '.cta': 'Share WiFi details' },
    },
    '.ethernet': { heading: 'Close to your hub?', buttons: { '.cta': 'Use a cable' } },
  },
});

export const connectionInstructions = page('corv.connectionInstructions.modal', {
  title: 'Connect a device',
  pods: {
    '.computerOrLaptop': ways('computer or laptop', 'devicesSpot'),
    '.tvOrConsoles': ways('TV or console', 'gamingSpot'),
    '.homeDevices': ways('smart home device', 'speakerSpot'),
    '.orvoLumira': ways('Orvo Lumira', 'tvSpot'),
    '.orvoTallis': ways('Orvo Tallis', 'streamingBoxSpot'),
  },
});

export const ethernet = page('corv.ethernetConnection.screen', {
  title: 'Connect with a cable',
  pods: {
    '.pod': {
      media: { 'corv.ethernetConnection.screen.ethernet': 'hubToLaptop' },
      sections: {
        '.text': {
          body: 'An ethernet cable gives the steadiest connection, and needs no password.',
        },
        '.numberedList': {
          body: [
            '1. Plug one end into the **yellow port** on your hub.',
            '2. Plug the other end into your device.',
            '3. If it asks, choose **Wired** or **Ethernet**.',
          ].join('\n'),
        },
      },
    },
  },
});
