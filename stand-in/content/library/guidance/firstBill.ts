import { link, page } from '../../editor';

export const firstBill = page('customerGuidance.modal', {
  title: 'Your first Lumira bill',
  pods: {
    '.lumiraFirstBill': {
      picture: 'billSpot',
      body: [
        '**You’ll see two payments from us**, on different days. Here’s what they are.',
        [
          '1. **Your TV.** The same amount every month, until it’s yours to keep.',
          '2. **Your channels.** You pay a month ahead, so this first bill also covers the days since you switched on.',
        ].join('\n'),
        'From next month, both settle at the prices you agreed.',
      ],
      buttons: {
        '.viewBill': [
          'See my bill',
          link.push('CUSTOMER_GUIDANCE_WEB_VIEW_MODAL', {
            title: 'Your bill',
            url: link.site('/bill'),
            testID: 'first-bill-web-view',
          }),
        ],
        '.close': ['Got it', link.close],
      },
    },
  },
});
