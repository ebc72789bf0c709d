import { leaveAlert, link, page, save } from '../../editor';

export const wifiSecurity = page('corv.wifiSecurity.modal', {
  title: 'Security level',
  pods: {
    '.pod': {
      body: [
        'This is how your WiFi keeps strangers from listening in.',
        'WPA3-T suits most homes: newer devices get the strongest protection, and older ones can still join.',
      ],
      sections: { '.currentSecurityLevel.section': { sub_heading: 'Your security level' } },
      buttons: {
        '.help': ['Which level is right for me?', link.site('/help/articles/wifi-security')],
        '.save': save,
        '.cancel': 'Cancel',
      },
    },
    '.alertPod.leavePage': leaveAlert('Your security level will stay as it is.'),
    '.alertPod.wpa3': {
      heading: 'Switch to WPA3?',
      body: 'It’s the safest level, but devices made before 2020 may no longer be able to join.',
      buttons: { '.cancel': 'Not now', '.confirm': 'Use WPA3' },
    },
    '.alertPod.wpa2': {
      heading: 'Switch to WPA2?',
      body: 'It’s older and less safe. Choose it only if one of your devices won’t join otherwise.',
      buttons: { '.cancel': 'Not now', '.confirm': 'Use WPA2' },
    },
  },
});
