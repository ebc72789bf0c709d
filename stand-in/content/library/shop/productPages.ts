import type { PictureName } from '../../../pictures';
import { type PodDraft, page } from '../../editor';

type Point = [picture: PictureName, heading: string, text: string, disclaimer?: string];
type Tile = [picture: PictureName, heading: string, text: string];

type ProductPage = {
  scene: PictureName;
  wordmark: PictureName;
  heading: string;
  lead: string;
  points: Point[];
  rail: { key?: string; heading: string; gradient: string; tiles: Tile[] };
  channels?: PictureName[];
  more?: Record<string, PodDraft>;
};

const details = 'zuviz3.product-details';

const productPage = (key: string, { rail, channels, ...draft }: ProductPage) =>
  page(`zuviz3.tvscreen.product-details.${key}`, {
    pods: {
      [`${details}.hero.${key}`]: { picture: draft.scene, theme: { appearance: rail.gradient } },
      [`${details}.heading-section.${key}`]: {
        picture: draft.wordmark,
        heading: draft.heading,
        sub_heading: draft.lead,
      },
      [`${details}.whats-included.${key}`]: {
        sub_heading: 'What’s included',
        sections: draft.points.map(([picture, heading, text, disclaimer]) => ({
          picture,
          body: `**${heading}**`,
          sub_heading: text,
          disclaimer,
        })),
      },
      [rail.key ?? `my-orvo-tv.product-details.rail.${key}`]: {
        heading: rail.heading,
        theme: { appearance: rail.gradient },
        sections: rail.tiles.map(([picture, heading, sub_heading]) => ({
          picture,
          heading,
          sub_heading,
        })),
      },
      ...(channels && {
        [`${details}.channel-list.${key}`]: {
          heading: 'Channels in this pack',
          sections: channels.map((picture) => ({ picture })),
        },
      }),
      ...draft.more,
    },
  });

export const cinema = productPage('cinema', {
  scene: 'cinema',
  wordmark: 'cinemaWordmark',
  heading: 'Lights down, feet up',
  lead: 'The biggest new films, months before you’ll see them anywhere else on TV.',
  points: [
    ['starSpot', 'A premiere every Friday', 'Straight from the big screen to yours.'],
    [
      'popcornSpot',
      'Over 1,000 films',
      'On six channels, and on demand.',
      'On demand needs broadband of 10 Mb/s or more.',
    ],
    [
      'ticketSpot',
      'Two cinema tickets a month',
      'For any film, Sunday to Thursday.',
      'Tickets are for standard seats at partner cinemas.',
    ],
  ],
  channels: [
    'premiereChannel',
    'actionChannel',
    'comedyChannel',
    'familyChannel',
    'thrillerChannel',
    'classicsChannel',
  ],
  rail: {
    heading: 'Showing this month',
    gradient: 'channels.cinema.accessible',
    tiles: [
      ['spaceTall', 'The Long Way to Saturn', 'One pilot, one stowaway, half the fuel.'],
      ['lighthouseTall', 'Storm Glass', 'Two strangers, one lighthouse, no boat home.'],
      ['cityTall', 'Midnight Exchange', 'The perfect heist has one witness.'],
      ['mountainsTall', 'Above the Treeline', 'Two sisters finish their father’s walk.'],
    ],
  },
});

export const sports = productPage('orvo-sports', {
  scene: 'stadium',
  wordmark: 'sportsWordmark',
  heading: 'Never miss a moment',
  lead: 'The matches, races and majors that everyone will be talking about.',
  points: [
    ['footballSpot', 'Over 200 live matches', 'From kick-off to the cup final.'],
    ['speedSpot', 'Every race weekend', 'Practice, qualifying and lights out.'],
    [
      'phoneSpot',
      'Watch on the go',
      'On two phones or tablets at once.',
      'Watching on the go works in the UK and Ireland.',
    ],
  ],
  channels: [
    'arenaChannel',
    'footballChannel',
    'racingChannel',
    'tennisChannel',
    'golfChannel',
    'newsChannel',
  ],
  rail: {
    key: 'discovery.sports.rail',
    heading: 'Coming up live',
    gradient: 'products.lumira',
    tiles: [
      ['racing', 'The Sunset Grand Prix', 'Sunday, lights out at 5pm'],
      ['tennis', 'The Indoor Masters', 'Every court, all week'],
      ['golf', 'The Links Open', 'Four days by the sea'],
      ['stadium', 'Derby day', 'Saturday, from 5pm'],
    ],
  },
  more: {
    'zuviz3.tvscreen.product-details.owned-cross-sell.orvo-sports': {
      heading: 'Get more from the game',
    },
  },
});

export const kids = productPage('kids', {
  scene: 'cartoons',
  wordmark: 'kidsWordmark',
  heading: 'Made for little ones',
  lead: 'Shows that they’ll love, in a place that you can trust.',
  points: [
    ['playSpot', 'Over 10,000 episodes', 'Sorted by age, with no adverts.'],
    ['shieldSpot', 'A safe place to browse', 'Only your PIN leads out of it.'],
    ['moonSpot', 'A bedtime switch', 'The last episode really is the last.'],
  ],
  rail: {
    heading: 'Most loved this week',
    gradient: 'primary',
    tiles: [
      ['reefTall', 'Finn and Friends', 'A small fish with big ideas.'],
      ['balloonsTall', 'Up, Up and Away', 'Round the world before teatime.'],
      ['spaceTall', 'Rocket School', 'Today’s lesson: counting backwards.'],
    ],
  },
});

export const ultraHd = productPage('uhd', {
  scene: 'reef',
  wordmark: 'ultraHdWordmark',
  heading: 'See every last detail',
  lead: 'A sharper, richer picture, with sound that fills the room.',
  points: [
    [
      'tvSpot',
      'Four times sharper than HD',
      'With deeper blacks and brighter colours.',
      'Needs a 4K screen and broadband of 30 Mb/s or more.',
    ],
    ['speakerSpot', 'Sound all around you', 'Hear the rain fall from above.'],
    ['playSpot', 'Hundreds of hours to watch', 'Drama, nature and live events.'],
  ],
  rail: {
    key: 'my-orvo-tv.product-details.rail.uhd.zelt',
    heading: 'Made for Ultra HD',
    gradient: 'products.lumira',
    tiles: [
      ['mountainsTall', 'The High Places', 'Six summits, from dawn to dusk.'],
      ['cityTall', 'Cities After Dark', 'Meet the people who work all night.'],
      ['reefTall', 'Reef Diaries', 'A year beneath the waves.'],
    ],
  },
});

export const matchday = productPage('tnt-sports', {
  scene: 'cupFinal',
  wordmark: 'matchdayWordmark',
  heading: 'The big European nights',
  lead: 'Four more channels, for weeks in which Saturday isn’t enough.',
  points: [
    ['footballSpot', 'Every European tie', 'From the group stage to the final.'],
    ['speedSpot', 'Two wheels and four', 'Bikes, rallies and endurance races.'],
    ['billSpot', 'All on one bill', 'With the rest of your Orvo TV.'],
  ],
  rail: {
    heading: 'This week’s highlights',
    gradient: 'products.lumira',
    tiles: [
      ['stadiumTall', 'The quarter-finals', 'Tuesday and Wednesday, from 7pm'],
      ['mountainsTall', 'The Alpine Rally', 'Every stage, from Friday'],
      ['cityTall', 'The Midnight Marathon', 'Saturday, from 10pm'],
    ],
  },
});

export const disneyPlus = productPage('disney-plus', {
  scene: 'balloons',
  wordmark: 'disneyWordmark',
  heading: 'Stories for everyone',
  lead: 'Films and series for all ages, right beside your Orvo channels.',
  points: [
    ['starSpot', 'New stories every week', 'And the ones you know by heart.'],
    [
      'familySpot',
      'A profile for everyone',
      'Watch on two screens at once.',
      'Includes adverts. The app’s own terms apply.',
    ],
    ['remoteSpot', 'Just say the name', 'Your voice remote finds it all.'],
  ],
  rail: {
    heading: 'Ready to stream',
    gradient: 'primary',
    tiles: [
      ['lighthouseTall', 'The Lantern Bearer', 'A girl, a boat and a borrowed star.'],
      ['balloonsTall', 'The Sky Fair', 'It lands only once in a hundred years.'],
      ['reefTall', 'Coral Cove', 'Home is where the tide takes you.'],
    ],
  },
  more: {
    [`${details}.heading-section.disney-plus.bundled`]: {
      picture: 'disneyWordmark',
      heading: 'It’s in your bundle',
      sub_heading: 'Disney+ comes with your Orvo package, on the same bill.',
    },
  },
});
