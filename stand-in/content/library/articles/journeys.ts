import { heading, journey, label, link, picture, points } from '../../editor';

export const helpAndSupport = journey('help-and-support', {
  tile: {
    title: 'Need a hand?',
    body: 'Find a quick fix, or talk to one of our team.',
    picture: 'helpSpot',
  },
  opens: link.site('/help'),
});

export const fullBars = journey('full-bars', {
  tile: {
    title: 'Full bars in every room',
    body: 'Three small changes, one big difference. And all of them are free.',
    picture: 'wholeHome',
  },
  opens: link.site('/app/article?id=better-wifi'),
});

export const movingHome = journey('moving-home', {
  tile: {
    title: 'Moving home?',
    body: 'Take everything you have with us along, at no cost.',
    picture: 'delivery',
  },
  opens: {
    title: 'Moving home',
    pages: [
      [
        picture('delivery'),
        heading('Take Orvo with you'),
        label('Give us two weeks’ notice and you can be online before the kettle is unpacked.'),
        points(
          'Your prices and contract stay the same',
          'Pack your hub, boxes and cables',
          'If you need an engineer, the visit is free',
        ),
      ],
    ],
    buttons: [
      {
        tag: 'orvo.ux.user.vip.reward.action.call_us.entry.paragraph',
        text: 'Call to book my move',
      },
      {
        tag: 'orvo.ux.user.journey.action.find_out_more.entry.paragraph',
        text: 'Get help online',
        url: link.site('/help'),
      },
    ],
  },
});
