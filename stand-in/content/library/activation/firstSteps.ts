import { page } from '../../editor';
import { finishLater } from './finishLater';

export const wifiDetails = page('corv.featureOnboardingWifi.modal', {
  title: 'Connect to WiFi',
  pods: {
    'corv.featureOnboardingWifi.modal': {
      sub_heading:
        'Is this your first Orvo hub? Scan the code on the WiFi card from the box with your camera.',
      body: 'Has it replaced an older one? Your WiFi keeps its name and password, so your phone joins by itself.',
      media: { '.qrCard': 'wifiCard' },
      buttons: { '.next': 'I’m connected' },
    },
    // Shown when the customer presses the back arrow or the close button.
    '.alert': {
      heading: 'Leave before you’re connected?',
      body: 'You’ll find your WiFi name and password on the Broadband tab, under WiFi settings.',
      buttons: { '.cancel': 'Stay', '.confirm': 'Leave' },
    },
  },
});

export const advancedSecurity = page('corv.featureOnboardingAdvancedSecurity.modal', {
  title: 'Advanced Security',
  pods: {
    '.preactivation': {
      body: 'Advanced Security blocks scam sites and harmful downloads for every device on your WiFi. It comes with WiFi Ample, and there’s nothing to install.',
      media: { '.main': 'shieldSpot' },
      buttons: { '.next': 'Switch it on', '.next.active': 'Switching on', '.skip': 'Not now' },
    },
    '.simply': { body: 'One tap protects your whole home.' },
    '.postactivation': {
      body: 'Advanced Security is on. Anything it blocks will show on the Broadband tab.',
      media: { '.main': 'successSpot' },
      buttons: { '.next': 'Next' },
    },
    '.alert': finishLater,
  },
});

export const notifications = page('corv.featureOnboardingNotifications.modal', {
  pods: {
    '.pod': {
      body: 'Allow notifications, and we’ll tell you straight away when we block a threat or a device needs your attention.',
      media: { '.main': 'bellSpot' },
      buttons: { '.continue': 'Allow notifications', '.skip': 'Not now' },
    },
    '.alert': finishLater,
  },
});

export const firstProfile = page('corv.onboardingProfiles.modal', {
  title: 'Parental controls',
  pods: {
    '.pod': {
      body: 'Give everyone at home a profile. Then you can pause all their devices at once, or set downtime for homework and bed.',
      media: { '.main': 'familySpot' },
      buttons: { '.continue': 'Create your first profile', '.skip': 'Skip and finish' },
    },
    '.alert': finishLater,
  },
});
