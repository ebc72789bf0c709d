import { link, page } from '../../editor';

/** Suits every customer, so it mentions nothing that only some of them have. */
export const welcome = page('zuviz3.welcome', ({ local }) => ({
  title: 'Welcome to Orvo',
  pods: {
    '.information': {
      heading: 'Make yourself at home',
      body: [
        `Your products, bills and rewards now live in one place, wherever in ${local('the UK', 'Ireland')} the day takes you.`,
        'Here’s what to try first.',
      ],
      media: {
        '.hero': { picture: 'family', context: 'hero' },
        '.drama': { picture: 'lighthouse', caption: 'The Last Keeper' },
        '.sport': {
          picture: 'stadium',
          caption: local('Saturday Kick-Off', 'Championship Sunday'),
        },
      },
      sections: [
        {
          heading: 'No surprises',
          body: 'See each bill two weeks before it’s due.',
          picture: 'billSpot',
        },
        {
          heading: 'Help at any hour',
          body: 'Ask the Orvo Assistant, or write to a real person.',
          picture: 'assistantSpot',
        },
        {
          heading: 'Room to grow',
          body: 'Add TV, broadband or a SIM whenever you’re ready.',
          picture: 'addSpot',
        },
      ],
      children: [
        {
          heading: 'TV',
          picture: 'smartTv',
          buttons: { '.open': ['Open TV', link.to('TV_NAVIGATOR', 'TV_SCREEN')] },
        },
        {
          heading: 'Broadband',
          picture: 'broadband',
          buttons: {
            '.open': ['Open Broadband', link.to('BROADBAND_NAVIGATOR', 'BROADBAND_HUB_SCREEN')],
          },
        },
        {
          heading: 'Mobile',
          picture: 'mobile',
          buttons: { '.open': ['Open Mobile', link.to('MOBILE_NAVIGATOR', 'MOBILE_SCREEN')] },
        },
        {
          heading: 'Rewards',
          picture: 'rewards',
          buttons: { '.open': ['Open rewards', link.to('VIP_SCREENS_NAVIGATOR', 'VIP_SCREEN')] },
        },
        {
          heading: 'Your bill',
          picture: 'billing',
          buttons: { '.open': ['See your bill', link.site('/bill')] },
        },
        {
          heading: 'Help',
          picture: 'help',
          buttons: { '.open': ['Get help', link.site('/help')] },
        },
      ],
      buttons: {
        '.done': [
          'Got it',
          link.push('CMS_SIMPLE_CONTENT_SUCCESS_MODAL', {
            pageVariant: 'zuviz3.welcome',
            pod: '.success',
          }),
        ],
      },
    },
    '.success': {
      heading: 'You’re all set',
      sub_heading: 'Everything you have with us is waiting on your home screen.',
      buttons: { '.home': 'Take me home' },
    },
  },
}));
