import { link, type PodDraft } from '../../editor';

/** For pages that offer the Wi-Fi pack to customers who do not have it. */
export const wifiPackOffer: PodDraft = {
  heading: 'WiFi Ample',
  buttons: {
    '.cta': {
      text: 'Do more with WiFi Ample',
      description: 'Pause any device, plan screen-free time and put your video call first.',
      url: link.site('/broadband/wifi-ample'),
      picture: 'wifiSpot',
    },
  },
};
