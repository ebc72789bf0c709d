import type { PictureName } from '../pictures';

type Reward = {
  reference: string;
  heading: string;
  subHeading: string;
  /** What its button says. */
  label: string;
  picture: PictureName;
  groups: string[];
  /** Given by the partner programme. */
  isStretch?: boolean;
};

/** What members can claim, in the order of showing. */
export const rewards: Reward[] = [
  {
    reference: 'cinema-for-two',
    heading: 'Two cinema tickets, on us',
    subHeading: 'Every month, Sunday to Thursday',
    label: 'Get my tickets',
    picture: 'cinema',
    groups: ['hero-rewards', 'homescreen-rewards', 'recurring-rewards'],
  },
  {
    reference: 'cup-final',
    heading: 'Win seats at the cup final',
    subHeading: 'Two on the halfway line, travel included',
    label: 'Enter the draw',
    picture: 'stadium',
    groups: ['hero-rewards', 'homescreen-rewards', 'experience-rewards'],
  },
  {
    reference: 'friday-coffee',
    heading: 'Friday’s coffee is free',
    subHeading: 'Any size, at over 900 cafés',
    label: 'Get my code',
    picture: 'treats',
    groups: ['homescreen-rewards', 'recurring-rewards'],
    isStretch: true,
  },
  {
    reference: 'early-tickets',
    heading: 'Be first in line for gigs',
    subHeading: 'Book 48 hours before everyone else',
    label: 'See who’s playing',
    picture: 'concert',
    groups: ['hero-rewards', 'homescreen-rewards', 'entertainment-rewards'],
  },
  {
    reference: 'film-to-keep',
    heading: 'A film to keep',
    subHeading: 'Our thank-you for being with us',
    label: 'Choose my film',
    picture: 'rewards',
    groups: ['personalised-rewards'],
  },
  {
    reference: 'aquarium',
    heading: 'A third off aquarium visits',
    subHeading: 'For up to five people, all year round',
    label: 'Plan a day out',
    picture: 'reef',
    groups: ['vip-hub-rewards'],
    isStretch: true,
  },
  {
    reference: 'city-breaks',
    heading: '15% off city breaks',
    subHeading: 'Two nights or more, breakfast included',
    label: 'Find a hotel',
    picture: 'city',
    groups: ['vip-hub-rewards'],
    isStretch: true,
  },
  {
    reference: 'lighthouse-stay',
    heading: 'Win a weekend in a lighthouse',
    subHeading: 'Sleep where The Last Keeper was filmed',
    label: 'Enter the draw',
    picture: 'lighthouse',
    groups: ['experience-rewards'],
  },
  {
    reference: 'early-episode',
    heading: 'See Far Orbit a week early',
    subHeading: 'The first episode of the new series',
    label: 'Watch it first',
    picture: 'space',
    groups: ['entertainment-rewards'],
  },
  {
    reference: 'extra-data',
    heading: '5 GB of extra data',
    subHeading: 'Added to any Orvo Mobile plan',
    label: 'Add my data',
    picture: 'mobile',
    groups: ['orvo-rewards'],
  },
  {
    reference: 'wifi-check',
    heading: 'A free Wi-Fi check-up',
    subHeading: 'An engineer tests every room',
    label: 'Book a visit',
    picture: 'wholeHome',
    groups: ['orvo-rewards'],
  },
];
