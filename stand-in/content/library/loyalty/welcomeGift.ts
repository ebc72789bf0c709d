import { article, heading, label, notifications, picture, points, vipReward } from '../../editor';

/** Personalisation and the gift's notification both refer to the gift by this code. */
const code = 'FILM_TO_KEEP';

export const welcomeGift = vipReward(code, {
  title: 'A film to keep',
  pages: [
    [
      picture('rewards'),
      heading('A film to keep, on us'),
      label('Thank you for being with us. Pick one of this year’s favourites, and it’s yours.'),
      points(
        'Choose from **over 50 films** in the Orvo Store',
        'Watch on your TV, tablet or phone',
        'Keep it in your library for good',
      ),
    ],
  ],
  buttons: [
    { tag: 'orvo.ux.user.vip.reward.action.claim.entry.paragraph' },
    { tag: 'orvo.ux.user.vip.reward.action.terms_and_conditions.entry.paragraph' },
  ],
  terms: [
    '## A film to keep',
    '**Who can claim.** Members of Orvo VIP whose payments are up to date. There is one film for each account.',
    '**Your voucher.** It appears in the Orvo Store within an hour, and is good for 90 days. It can’t be sold, or swapped for money.',
    '**Your film.** Choose any film that is marked “VIP gift”. It stays in your library for as long as you like, even if you leave Orvo.',
  ].join('\n\n'),
  success: 'film-to-keep-claimed',
});

export const welcomeGiftClaimed = article('film-to-keep-claimed', {
  title: 'Orvo VIP',
  pages: [
    [
      picture('celebration'),
      heading('It’s all yours'),
      label('Your voucher is on its way to the Orvo Store. Here’s how to use it:'),
      points(
        'Open the **Store** on your TV',
        'Pick a film marked **VIP gift**',
        'Choose **Use my voucher**, and fetch the popcorn',
      ),
    ],
  ],
  buttons: [{ tag: 'orvo.ux.user.vip.reward.action.claim.got_it.paragraph' }],
});

export const welcomeGiftNotification = notifications({
  [code]: {
    heading: 'Your welcome gift',
    subheading: 'A film to keep, on us',
    description: 'Choose from this year’s favourites, and watch it as often as you like.',
  },
});
