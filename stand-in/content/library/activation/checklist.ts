import { page } from '../../editor';

const key = 'corv.resumeFeatureOnboardingSetUp.modal';

const task = (heading: string, open: string, done: string) =>
  ({
    heading,
    sub_heading: open,
    body: done,
    media: {
      [`${key}.pod.tickCircle`]: 'taskDoneIcon',
      [`${key}.pod.inActiveTickCircle`]: 'taskOpenIcon',
    },
  }) as const;

export const checklist = page(key, {
  title: 'Set up your WiFi',
  pods: {
    '.pod': {
      sections: {
        '.activate': task('Your hub', 'Plug it in and switch it on', 'Done: it’s online'),
        '.connect': task(
          'Your devices',
          'Connect TVs, laptops and more',
          'Done: they’re connected',
        ),
        '.advance': task('Advanced Security', 'Protect everything on your WiFi', 'Done: it’s on'),
        '.parentalControls': task(
          'Parental controls',
          'Create your first profile',
          'Done: you have a profile',
        ),
      },
      buttons: { '.skip': 'Skip the rest' },
    },
    '.pod.alert': {
      heading: 'Skip the rest?',
      body: 'We’ll stop reminding you, but you’ll still find everything on the Broadband tab.',
      buttons: { '.cancel': 'Keep going', '.confirm': 'Skip' },
    },
    '.onboarding-completed': {
      heading: 'You’re all set up',
      body: 'Your home is connected and protected. Enjoy your new WiFi.',
      picture: 'homeOnline',
      buttons: { '.navigate-to-bb-hub': 'Done' },
    },
  },
});
