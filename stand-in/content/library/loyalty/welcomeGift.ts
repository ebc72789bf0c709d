import { notifications, publish } from '../../editor';

/** Personalisation names the gift by this code, which its notification shares. */
const code = 'FILM_TO_KEEP';

export const welcomeGift = publish('vipReward', {
  reward_code: code,
  terms_and_conditions:
    'One film for each account. It stays in your library for as long as you like.',
});

export const welcomeGiftNotification = notifications({
  [code]: {
    heading: 'Your welcome gift',
    subheading: 'A film to keep, on us',
    description: 'Choose from this year’s favourites, and watch it as often as you like.',
  },
});
