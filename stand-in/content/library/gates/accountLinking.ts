import { link, page } from '../../editor';

export const accountLinking = page('zuviz3.partyIdAccountLinking.modal', {
  title: 'Link your account',
  pods: {
    '.setupYourAccount': {
      heading: 'Bring everything together',
      body: 'Link your sign-in to your Orvo account to see all you have with us. It takes about a minute.',
      media: { '.hero': { picture: 'linkAccounts', context: 'hero' } },
      sections: [
        {
          heading: 'Your bills, explained',
          body: 'See what’s due, and when we’ll take it.',
          picture: 'billSpot',
        },
        {
          heading: 'Your plan, your way',
          body: 'Check your data and change your plan.',
          picture: 'simSpot',
        },
      ],
      buttons: {
        '.link': [
          'Link my account',
          link.push('PARTY_ID_ACCOUNT_LINKING_WEBVIEW_MODAL', {
            url: link.site('/link-account'),
            title: 'Link your account',
            isFirstScreen: false,
          }),
        ],
        '.dismiss': ['No thanks', `${link.close}?dismissedPartyIdAccountLinkingFlow=true`],
      },
    },
    '.success': {
      heading: 'Your account is linked',
      sub_heading: 'Everything you have with us will be on your home screen in a moment.',
      buttons: { '.home': 'Take me home' },
    },
  },
});
