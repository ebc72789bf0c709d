import { link, type PodDraft, page } from '../../editor';

const buttons: PodDraft['buttons'] = {
  '.cta': ['Check availability', link.site('/broadband/full-fibre/check')],
  '.registerInterest': { text: 'Register my interest', active: 'Registering' },
};

export const fullFibre = page('zuviz3.broadband.fullFibre', {
  title: 'Full Fibre',
  pods: {
    '.hero': {
      sub_heading: 'Our fastest, steadiest line yet',
      body: 'Up to 900 Mb/s, on a line of glass that runs right into your home.',
      media: { '.image': 'fibreToTheHome' },
      buttons,
    },
    '.difference': {
      heading: 'What’s the difference?',
      body: 'Most fibre stops at the cabinet in your street, and old copper wire does the rest. The longer that wire, the slower you get. Full Fibre has no copper at all.',
      media: { '.traditionalFibre': 'partFibreStreet', '.fullFibre': 'fullFibreStreet' },
    },
    '.benefits': {
      heading: 'What you’ll notice',
      body: 'Mostly that you’ve stopped thinking about your broadband.',
      sections: {
        '.everyoneAtOnce': {
          heading: 'Everyone at once',
          body: 'A film downstairs, a call upstairs, and nobody has to take turns.',
          picture: 'familySpot',
        },
        '.gameChangingSpeeds': {
          heading: 'Game-changing speeds',
          body: 'A 100GB game is ready in as little as 15 minutes.',
          picture: 'gamingSpot',
          buttons: {
            '.fullFibreGaming': ['Full Fibre for gaming', link.site('/broadband/gaming')],
          },
        },
        '.steady': {
          heading: 'Steady in any weather',
          body: 'Glass doesn’t mind rain, frost or distance, so faults are rare.',
          picture: 'hubOnlineSpot',
        },
      },
      buttons,
    },
    '.FAQs': {
      heading: 'Your questions',
      sections: [
        {
          heading: 'Do I need an engineer?',
          body: 'Usually, yes. The visit is free and takes about two hours. Someone over 18 needs to be at home.',
        },
        {
          heading: 'Will there be drilling?',
          body: 'One hole, as wide as a pencil. Your engineer will agree the place with you first.',
        },
        {
          heading: 'Can I keep my phone number?',
          body: 'Yes. Your phone plugs into your hub, and we move your number across.',
        },
        {
          heading: 'What if I rent?',
          body: 'Ask your landlord before the visit. We can send you a letter that explains the work.',
        },
      ],
    },
  },
});

export const interestRegistered = page('zuviz3.fullFibreRegistered.modal', {
  title: 'You’re on the list',
  pods: {
    '.pod': {
      heading: 'You’re on the list',
      body: 'We’ll let you know about Full Fibre in your street. There’s nothing to pay, and no need to buy.',
      media: { '.tick': 'successSpot', '.image': 'fibreOnItsWay' },
      buttons: { '.close': 'Done' },
    },
  },
});
