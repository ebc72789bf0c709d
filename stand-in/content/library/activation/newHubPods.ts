import { link, type PodDraft } from '../../editor';

/** Content pods of the Broadband tab for customers with a new hub. */
export const newHubPods: Record<string, PodDraft> = {
  '.hub-activating-tile': {
    heading: 'Your hub is starting up',
    body: 'Leave it switched on. See how it’s getting on.',
  },
  '.hub-activated-tile': {
    heading: 'Your hub is online',
    body: 'Your new WiFi is ready. Let’s get you connected.',
  },
  '.featureOnboardingTile': {
    heading: 'Finish setting up your WiFi',
    sub_heading: 'A few more minutes, and your home is connected and protected.',
    body: '{{progress}} steps done',
    buttons: { cta: 'Carry on' },
  },
  '.featureOnboardingTileAlert': {
    heading: 'Hide this reminder?',
    body: 'It won’t come back, but you’ll still find everything on the Broadband tab.',
    buttons: { '.cancel': 'Keep it', '.confirm': 'Hide' },
  },
  '.serviceChecker': { buttons: { '.cta': ['Check your line', link.site('/servicechecker')] } },
};
