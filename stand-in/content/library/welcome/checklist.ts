import { link, type PodDraft, page } from '../../editor';

const pageVariant = 'zuviz3.triplePlay.onboardingTaskList';

export const openChecklist = link.to(
  'CMS_SIMPLE_CONTENT_NAVIGATOR',
  'CMS_SIMPLE_CONTENT_TASKLIST_MODAL',
  {
    pageVariant,
    pod: '.modal',
    // The app needs the id to show which tasks are done.
    taskListId: 'TRIPLE_PLAY_ONBOARDING',
    isFirstScreen: true,
  },
);

/** A task counts as done once the customer opens its guide. */
const task = (key: string, pod: string, heading: string, body: string) => {
  const ticks = { key, dismissLocations: 'tallis-onboarding-task-list' };
  const url = link.push('CMS_SIMPLE_CONTENT_MODAL', { pageVariant, pod, ...ticks });
  return { [key]: { heading, body, buttons: { '.open': { text: heading, url } } } };
};

const done: PodDraft['buttons'] = {
  '.done': [
    'Done',
    link.push('CMS_SIMPLE_CONTENT_SUCCESS_MODAL', { pageVariant, pod: '.success' }),
  ],
};

export const checklist = page(pageVariant, {
  title: 'Set up your TV',
  pods: {
    '.entryPoint': {
      heading: 'Finish setting up your TV',
      sub_heading: 'A few minutes now, and you’ll get the best out of it.',
      body: '{{completed}} of {{total}} steps done',
      buttons: { '.cta': ['Continue set-up', openChecklist] },
    },
    '.modal': {
      heading: 'Three steps to telly',
      body: 'About ten minutes from box to sofa. We’ll remember where you got to.',
      media: { '.hero': { picture: 'gettingStarted', context: 'hero' } },
      sections: {
        ...task(
          'tallis-onboarding-no-active-broadband',
          '.plugIn',
          'Plug everything in',
          'Start watching, even before your broadband is on.',
        ),
        ...task(
          'tallis-onboarding-app-linking',
          '.apps',
          'Link your apps',
          'Find all your shows in one search.',
        ),
        ...task(
          'tallis-onboarding-remote-ui-tips',
          '.remote',
          'Meet your remote',
          'Three shortcuts you’ll use every night.',
        ),
      },
      buttons: {
        '.later': ['I’ll finish later', link.close],
        '.finish': [
          'Start watching',
          link.to('TV_NAVIGATOR', 'TV_SCREEN', {
            key: pageVariant,
            dismissLocations: 'task-list-entrypoint',
          }),
        ],
      },
    },
    '.plugIn': {
      heading: 'Plug everything in',
      body: 'Everything you need is in the box.',
      media: { '.hero': { picture: 'streaming', context: 'hero' } },
      sections: [
        {
          heading: 'Connect the cables',
          body: 'A box or puck needs the HDMI cable and power. Orvo Lumira needs only power.',
          picture: 'cableSpot',
        },
        {
          heading: 'Join any WiFi',
          body: 'Your old broadband will do until ours is switched on.',
          picture: 'wifiSpot',
        },
      ],
      buttons: done,
    },
    '.apps': {
      heading: 'Link your apps',
      body: 'Sign in once on your TV, and their shows appear next to ours.',
      media: { '.hero': { picture: 'linkAccounts', context: 'hero' } },
      sections: [
        {
          heading: 'Open Apps on your TV',
          body: 'Pick one you already use and choose Link.',
          picture: 'tvSpot',
        },
        {
          heading: 'Scan the code',
          body: 'Finish on your phone, with no typing on the remote.',
          picture: 'phoneSpot',
        },
      ],
      buttons: done,
    },
    '.remote': {
      heading: 'Meet your remote',
      body: 'It lights up when you pick it up, and beeps when you’ve lost it.',
      media: { '.hero': { picture: 'livingRoom', context: 'hero' } },
      sections: [
        {
          heading: 'Just ask',
          body: 'Hold the voice button and say “funny films”.',
          picture: 'searchSpot',
        },
        { heading: 'Save it for later', body: 'Press + on any show.', picture: 'addSpot' },
        {
          heading: 'Missed the start?',
          body: 'Press the green button to watch from the beginning.',
          picture: 'playSpot',
        },
      ],
      buttons: done,
    },
    '.success': {
      heading: 'Nicely done',
      sub_heading: 'We’ve ticked that one off your list.',
      buttons: { '.back': 'Back to my list' },
    },
  },
});
