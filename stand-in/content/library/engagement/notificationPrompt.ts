import { pod } from '../../editor';

export const notificationPrompt = pod('push.notification.onboarding', {
  sections: [
    {
      picture: 'onItsWay',
      heading: 'Be the first to know',
      body: 'We’ll tell you when your order is on its way, your bill is ready or something needs your attention.',
      buttons: { '.next': 'Next' },
    },
    {
      picture: 'notifications',
      heading: 'Only what matters',
      body: 'No noise, just news about your account. You can change your mind in your phone’s settings at any time.',
      buttons: { '.allow': 'Turn on notifications', '.skip': 'Not now' },
    },
  ],
});
