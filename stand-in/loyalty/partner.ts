import type { PictureName } from '../pictures';

export type Promotion = {
  id: string;
  title: string;
  text: string;
  picture: PictureName;
  /** The code that the customer shows at the till or enters when booking. */
  code: string;
};

type Shelf = {
  /** The name of the category in the app's links. */
  category: string;
  path: string;
  title: string;
  lead: string;
  promotions: Promotion[];
};

const family: Promotion[] = [
  {
    id: 'aquarium',
    title: 'A third off aquarium visits',
    text: 'For up to five people, all year round',
    picture: 'reef',
    code: 'REEF33',
  },
  {
    id: 'mountain-railway',
    title: 'Children ride free',
    text: 'On six mountain railways',
    picture: 'mountains',
    code: 'SUMMIT0',
  },
];

const sport: Promotion[] = [
  {
    id: 'tennis',
    title: 'An hour on court, free',
    text: 'At over 200 tennis clubs',
    picture: 'tennis',
    code: 'ACE60',
  },
  {
    id: 'golf',
    title: 'Two rounds for one',
    text: 'On weekdays, at 80 golf courses',
    picture: 'golf',
    code: 'FORE241',
  },
];

const competitions: Promotion[] = [
  {
    id: 'pit-lane',
    title: 'Win a day in the pit lane',
    text: 'Two passes for the last race of the season',
    picture: 'racing',
    code: 'GRID2',
  },
];

/** The rewards partner's offers, and the path of each category on its site. */
export const shelves: Shelf[] = [
  {
    category: 'filter',
    path: 'rewards',
    title: 'All your offers',
    lead: 'Picked by Stretch for members of Orvo VIP.',
    promotions: [...family, ...sport, ...competitions],
  },
  {
    category: 'family',
    path: 'days-out',
    title: 'Days out for less',
    lead: 'Somewhere to go, whatever the weather.',
    promotions: family,
  },
  {
    category: 'sport',
    path: 'sport',
    title: 'Get out and play',
    lead: 'Courts and courses near you.',
    promotions: sport,
  },
  {
    category: 'comp',
    path: 'competitions',
    title: 'Try your luck',
    lead: 'Free to enter, and drawn every month.',
    promotions: competitions,
  },
];
