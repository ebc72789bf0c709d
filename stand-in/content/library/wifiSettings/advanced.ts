import { link, type PodDraft, page } from '../../editor';

/** Both pages need this pod: "Switch WiFi off" gets its web page from the third button. */
const menu: Record<string, PodDraft> = {
  'corv.advancedWifi.screen.pod': {
    sub_heading:
      'Most homes never need these. They’re here for gamers, home servers and anyone who likes to look under the bonnet.',
    buttons: {
      portForwardingCta: { text: 'Port forwarding', picture: 'portsSpot' },
      DMZCta: { text: 'DMZ', picture: 'gamingSpot' },
      disableWifiCta: {
        text: 'Switch WiFi off',
        picture: 'wifiOffSpot',
        url: link.site('/broadband/wifi-switch'),
      },
      wifiSecurityCta: { text: 'Security level', picture: 'padlockSpot' },
    },
  },
};

export const advancedWifi = page('corv.advancedWifi.screen', {
  title: 'Advanced settings',
  pods: menu,
});

export const disableWifi = page('corv.disableWifi.screen', {
  title: 'Switch WiFi off',
  pods: menu,
});
