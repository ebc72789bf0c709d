import { link, type PodDraft } from '../../editor';

/** Content pods of the Broadband tab for customers with home Wi-Fi. */
export const homeWifiPods: Record<string, PodDraft> = {
  '.managePrioritisationBanner.pod': {
    body: 'Manage prioritisation',
    // The app inserts the device's name before each of these sentences.
    sections: {
      '.default': { body: 'has priority until' },
      '.offline': { body: 'will have priority once it’s back online.' },
      '.wired': { body: 'is on a cable, so it doesn’t need priority.' },
      '.paused': { body: 'has priority, but is paused.' },
      '.downtime': { body: 'has priority, but is in downtime.' },
    },
  },
  'zuviz3.hubNovaTiles': {
    buttons: {
      'zuviz3.myDevicesTile': 'My\\ndevices',
      'zuviz3.wiFiSettingsTile': 'WiFi\\nsettings',
      'zuviz3.devicePriorityTile': 'Device\\npriority',
    },
  },
  '.parentalControlsTile': {
    heading: 'Parental controls',
    sub_heading: 'Give everyone a profile, then pause all their devices at once or set a bedtime.',
    buttons: {
      '.manageProfiles': [
        'Manage profiles',
        link.to('CORV_SCREEN_NAVIGATOR', 'CORV_PROFILES_SCREEN'),
      ],
      '.noProfiles': [
        'Create a profile',
        link.to('CORV_MODAL_NAVIGATOR', 'CORV_INTRODUCING_PROFILES_MODAL'),
      ],
    },
  },
  'zuviz3.wifiPackUpgradeTile': {
    buttons: { '.cta': ['Upgrade now', link.site('/broadband/wifi-ample')] },
  },
  '.corvVantorError': {
    body: 'We can’t reach your hub just now, so your devices and settings aren’t shown. Your WiFi may still be working. Refresh to try again.',
  },
};
