import { link, page } from '../../editor';
import { checklistParams } from './checklist';

export const welcome = page('zuviz3.welcome', ({ local }) => ({
  title: 'Welcome to Orvo',
  pods: {
    '.information': {
      heading: 'Make yourself at home',
      body: [
        `Your TV, WiFi and bills now live in one place, wherever in ${local('the UK', 'Ireland')} the day takes you.`,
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
          heading: 'WiFi in every room',
          body: 'See who’s online, and pause a device at teatime.',
          picture: 'wifiSpot',
        },
        {
          heading: 'No surprises',
          body: 'See each bill two weeks before it’s due.',
          picture: 'billSpot',
        },
        {
          heading: 'Room to grow',
          body: `Add films, sport or children’s TV from ${local('£6', '€6')} a month.`,
          picture: 'popcornSpot',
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
          heading: 'Rewards',
          picture: 'rewards',
          buttons: { '.open': ['Open rewards', link.to('VIP_SCREENS_NAVIGATOR', 'VIP_SCREEN')] },
        },
        {
          heading: 'Device names',
          picture: 'wholeHome',
          buttons: {
            '.open': [
              'Name them',
              link.to('DYNAMIC_HEIGHT_MODAL_NAVIGATOR', 'ONE_TIME_HIGHLIGHT_BOTTOM_SHEET', {
                oneTimeHighlightPodKey: 'renameDevice',
              }),
            ],
          },
        },
        {
          heading: 'Connect with WPS',
          picture: 'wpsButton',
          buttons: {
            '.open': ['Show me how', link.to('CORV_MODAL_NAVIGATOR', 'CORV_WPS_CONNECT_SCREEN')],
          },
        },
        {
          heading: 'Your bill',
          picture: 'billing',
          buttons: { '.open': ['See your bill', link.site('/bill')] },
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
        '.checklist': [
          'Set up my TV',
          link.push('CMS_SIMPLE_CONTENT_TASKLIST_MODAL', checklistParams),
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
