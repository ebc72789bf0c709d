import { leaveSetUpAlert, page } from '../../editor';

export const landing = page('zuviz3.hubOnboardingLanding.screen', {
  title: 'Set up your hub',
  pods: {
    '.pod': {
      heading: 'Let’s get your new hub online',
      sections: { '.section': { body: 'It takes about 10 minutes, and no tools.' } },
      media: {
        'zuviz3.hubonboarding.hubnova': 'newHub',
        'zuviz3.hubonboarding.ztr40': 'newArchedHub',
      },
      buttons: { '.primary': 'Get started', '.secondary': 'I’ve already plugged it in' },
    },
    '.alert': leaveSetUpAlert,
  },
});

export const returnHub = page('zuviz3.hubOnboardingReturnHub.screen', {
  title: 'Your old hub',
  pods: {
    '.return': {
      heading: 'Please send your old hub back',
      sub_heading: 'Keep the box your new hub came in. There’s a prepaid returns label inside.',
      body: 'Once you’re online, pack your old hub and its power cable, and drop them at any post office within 30 days. We’ll give them a second life.',
      picture: 'oldHubReturned',
      buttons: { '.cta': 'Got it' },
    },
    '.alert': leaveSetUpAlert,
  },
});

export const noGuide = page('zuviz3.hubOnboarding.error', {
  pods: {
    'zuviz3.hubOnboarding.error': {
      heading: 'We can’t show your guide just now',
      sub_heading:
        'Your line may not be ready yet. Try again later, or follow the leaflet in your hub’s box.',
      buttons: { '.back': 'Go back' },
    },
  },
});
