import type { PictureName } from '../pictures';

export type Reward = {
  reference: string;
  heading: string;
  subHeading: string;
  /** The label of the button. */
  label: string;
  picture: PictureName;
  /** The description on the reward's page, before and after the claim. */
  about: string;
  claimed: string;
  groups: string[];
  /** True if the partner programme provides the reward. */
  isStretch?: boolean;
  /**
   * The query of the link that opens the reward in the app. Without it, the reward opens its page
   * on the operator's site.
   */
  inApp?: string;
  /** True if the reward is no longer offered after it has been claimed. */
  isOneOff?: boolean;
};

/** The rewards that members can claim, in display order. */
export const rewards: Reward[] = [
  {
    reference: 'cinema-for-two',
    heading: 'Two cinema tickets, on us',
    subHeading: 'Every month, at 300 cinemas',
    label: 'Get my tickets',
    picture: 'cinema',
    about:
      'Pick any standard showing from Sunday to Thursday. A new pair of tickets arrives on the first of each month.',
    claimed: 'Your code is on its way by email. Use it when you book, within 30 days.',
    groups: ['homescreen-rewards', 'recurring-rewards'],
  },
  {
    reference: 'cup-final',
    heading: 'Win seats at the cup final',
    subHeading: 'On the halfway line, travel paid',
    label: 'Enter the draw',
    picture: 'cupFinal',
    about: 'Ten pairs of seats are waiting, with the train there and back and a night in a hotel.',
    claimed: 'You’re in the draw. We’ll ring the winners two weeks before kick-off.',
    groups: ['hero-rewards', 'homescreen-rewards', 'experience-rewards'],
  },
  {
    reference: 'friday-coffee',
    heading: 'Friday’s coffee is free',
    subHeading: 'Any size, at over 900 cafés',
    label: 'Get my code',
    picture: 'treats',
    about: 'Flat white, mocha or a pot of tea: show your code at the till on any Friday.',
    claimed: 'Your code is on its way by email. It’s good until closing time on Friday.',
    groups: ['homescreen-rewards', 'recurring-rewards'],
    isStretch: true,
  },
  {
    reference: 'early-tickets',
    heading: 'Be first in line for gigs',
    subHeading: 'Book 48 hours before the rest',
    label: 'See who’s playing',
    picture: 'concert',
    about: 'Members book two days early for tours, festivals and comedy nights.',
    claimed: 'You’re on the list. We’ll email the line-up before each sale opens.',
    groups: ['hero-rewards', 'homescreen-rewards', 'entertainment-rewards'],
  },
  {
    reference: 'film-to-keep',
    heading: 'A film to keep',
    subHeading: 'Our thank-you for being with us',
    label: 'Choose my film',
    picture: 'rewards',
    about: 'Choose one of this year’s favourites. It stays in your library for good.',
    claimed: 'Your voucher is waiting in the Store on your TV. Enjoy the film.',
    groups: ['personalised-rewards'],
    inApp: 'id=FILM_TO_KEEP',
    isOneOff: true,
  },
  {
    reference: 'balloon-flight',
    heading: 'Win a balloon flight for four',
    subHeading: 'Lift off at sunrise, land for breakfast',
    label: 'Enter the draw',
    picture: 'balloons',
    about: 'An hour above the hills with three people of your choice, on a morning that suits you.',
    claimed: 'You’re in the draw. We’ll ring the winner at the end of the month.',
    groups: ['personalised-rewards'],
  },
  {
    reference: 'game-of-the-month',
    heading: 'A new game to play',
    subHeading: 'Every month, on your TV',
    label: 'Get this month’s game',
    picture: 'gameNight',
    about: 'Up to four can play, and your phones are the controllers.',
    claimed: 'It’s waiting on your TV, under Apps.',
    groups: ['recurring-rewards'],
  },
  {
    reference: 'aquarium',
    heading: 'A third off aquarium visits',
    subHeading: 'For up to five people, all year round',
    label: 'Plan a day out',
    picture: 'reef',
    about: 'Meet sharks, rays and turtles at twelve aquariums. School holidays count too.',
    claimed: 'Your code is on its way by email. Use it as often as you like.',
    groups: ['vip-hub-rewards'],
    isStretch: true,
    inApp: 'cat=family',
  },
  {
    reference: 'city-breaks',
    heading: '15% off city breaks',
    subHeading: 'Two nights or more, breakfast included',
    label: 'Find a hotel',
    picture: 'city',
    about: 'Choose from 400 hotels in 60 cities, with free cancellation until the day before.',
    claimed: 'Your code is on its way by email. Book within 90 days.',
    groups: ['vip-hub-rewards'],
    isStretch: true,
  },
  {
    reference: 'lighthouse-stay',
    heading: 'Win a lighthouse stay',
    subHeading: 'As seen in The Last Keeper',
    label: 'Enter the draw',
    picture: 'lighthouse',
    about: 'Two nights for two at the top of 142 steps, with a hamper and a view of the sea.',
    claimed: 'You’re in the draw. We’ll ring the winner at the end of the month.',
    groups: ['experience-rewards'],
  },
  {
    reference: 'early-episode',
    heading: 'See Far Orbit a week early',
    subHeading: 'The first episode of the new series',
    label: 'Watch it first',
    picture: 'space',
    about: 'Find out who answered the signal, seven days before everyone else.',
    claimed: 'It’s waiting on your TV, under My Library.',
    groups: ['hero-rewards', 'entertainment-rewards'],
  },
  {
    reference: 'extra-data',
    heading: '5GB of extra data',
    subHeading: 'Added to any Orvo Mobile plan',
    label: 'Add my data',
    picture: 'mobile',
    about: 'Use it whenever you like: it rolls over from month to month.',
    claimed: 'Thanks. We’ll text you as soon as the data is ready to use.',
    groups: ['orvo-rewards'],
  },
  {
    reference: 'wifi-check',
    heading: 'A free WiFi check-up',
    subHeading: 'An engineer tests every room',
    label: 'Book a visit',
    picture: 'wholeHome',
    about:
      'In about an hour we measure your signal, move what needs moving and leave you some tips.',
    claimed: 'Thanks. We’ll ring you within two working days to find a time.',
    groups: ['orvo-rewards'],
  },
];

/** Returns the code under which a claim is stored: "film-to-keep" becomes FILM_TO_KEEP. */
export const toRewardCode = (reference: string) => reference.toUpperCase().replaceAll('-', '_');
