import { link, type PodDraft, page } from '../../editor';

/**
 * Used by both pages in this file. The page "Switch WiFi off" takes the address of its web page
 * from the button `disableWifiCta`.
 */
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
