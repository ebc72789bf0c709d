import type { PictureName } from '../pictures';

/** One way to buy a product. Amounts are in pence or cents. */
export type Option = {
  monthly: number;
  /** The minimum term. Without one, the contract is monthly. */
  months?: number;
  discount?: { from: number; months: number };
  trialDays?: number;
  oneOff?: number;
};

/** The product codes in the UK and, if the product is sold there, in Ireland. */
type Codes = readonly [british: string, irish?: string];

export type TvProduct = {
  name: string;
  /** One sentence that advertises the product. */
  lead: string;
  logo: PictureName;
  picture: PictureName;
  satellite?: Codes;
  streamed?: Codes;
  /** The codes of a partner's app, which are the same on both platforms. */
  app?: Codes;
  options: readonly Option[];
  irishOptions?: readonly Option[];
  /** The codes of the products that it replaces. */
  replaces?: RegExp;
  /** True if it is offered to customers who have Sports. */
  suitsSport?: boolean;
};

/** The TV products that the operator sells, in the order of its catalogue. */
export const range: readonly TvProduct[] = [
  {
    name: 'Orvo Cinema',
    lead: 'A new premiere every Friday',
    logo: 'cinemaLogo',
    picture: 'cinema',
    satellite: ['MOV_COMP', 'MOV_COMP_ROI'],
    streamed: ['ZELT_MOV_COMP', 'ORVO_LUMIRA_MOV_COMP_ROI'],
    options: [
      { monthly: 950, months: 12, discount: { from: 1300, months: 12 } },
      { monthly: 800, months: 24, discount: { from: 1300, months: 24 } },
      { monthly: 1000, discount: { from: 1300, months: 6 } },
    ],
  },
  {
    name: 'Orvo Sports',
    lead: 'Six channels of live sport',
    logo: 'sportsLogo',
    picture: 'stadium',
    satellite: ['SP_COMP_ALL', 'SP_COMP_ALL_ROI'],
    streamed: ['ZELT_SP_COMP_ALL', 'ORVO_LUMIRA_SPORTS_ROI'],
    options: [
      { monthly: 2200, months: 18, discount: { from: 2700, months: 18 } },
      { monthly: 2700 },
    ],
    irishOptions: [{ monthly: 2200, discount: { from: 2700, months: 6 } }],
  },
  {
    name: 'Matchday Extra',
    lead: 'Every European night, live',
    logo: 'matchdayLogo',
    picture: 'cupFinal',
    satellite: ['TV_BT_SPORT', 'TV_SPORT_EXTRA'],
    streamed: ['ZELT_TV_BT_SPORT', 'ORVO_LUMIRA_SPORTS_EXTRA'],
    options: [{ monthly: 1900, discount: { from: 2850, months: 6 } }],
    suitsSport: true,
  },
  {
    name: 'Orvo Kids',
    lead: 'Thousands of episodes, and no adverts',
    logo: 'kidsLogo',
    picture: 'cartoons',
    satellite: ['TV_KIDS', 'TV_KIDS_ROI'],
    streamed: ['ZELT_TV_KIDS', 'ORVO_LUMIRA_TV_KIDS_ROI'],
    options: [{ monthly: 600 }],
  },
  {
    name: 'Ultra HD',
    lead: 'Four times the detail of HD',
    logo: 'ultraHdLogo',
    picture: 'reef',
    satellite: ['UHD', 'UHD_ROI'],
    streamed: ['ZELT_UHD', 'ORVO_LUMIRA_UHDR_DOLBY_ROI'],
    options: [{ monthly: 600 }, { monthly: 450, months: 12, trialDays: 7 }],
    suitsSport: true,
  },
  {
    name: 'Orvo Multiscreen',
    lead: 'Pause in one room, carry on in another',
    logo: 'everyRoomLogo',
    picture: 'livingRoom',
    satellite: ['MULTISCREEN', 'MULTISCREEN_ROI'],
    options: [{ monthly: 1500, oneOff: 2000 }],
    suitsSport: true,
  },
  {
    name: 'Whole Home',
    lead: 'Orvo TV on up to six screens',
    logo: 'everyRoomLogo',
    picture: 'streaming',
    streamed: ['ZELT_WHOLE_HOME', 'ORVO_LUMIRA_WHOLE_HOME_ROI'],
    options: [{ monthly: 1200, oneOff: 2000 }],
    suitsSport: true,
  },
  {
    name: 'Ad Skipping',
    lead: 'Fast-forward through the breaks',
    logo: 'skipAdvertsLogo',
    picture: 'livingRoom',
    streamed: ['ZELT_SKIP_ADVERTS_PACK', 'ORVO_LUMIRA_SKIP_ADVERTS_PACK_ROI'],
    options: [{ monthly: 500 }],
  },
  {
    name: 'Netflix Premium',
    lead: 'No adverts, in 4K, on four screens at once',
    logo: 'netflixLogo',
    picture: 'city',
    satellite: ['BOOST_TO_NETFLIX_PREMIUM', 'BOOST_TO_NETFLIX_PREMIUM_ROI'],
    streamed: ['ZELT_NETFLIX_PREMIUM', 'ORVO_LUMIRA_NETFLIX_PREMIUM_ROI'],
    options: [{ monthly: 1100 }],
    replaces: /NETFLIX/,
  },
  {
    name: 'Orvo Sovrel',
    lead: 'Over 100 channels and every box set',
    logo: 'basePackLogo',
    picture: 'lighthouse',
    streamed: ['ZELT_TV_ORVO_SOVREL', 'ORVO_LUMIRA_OLVANI_TV_ROI'],
    options: [{ monthly: 2900, months: 18 }],
    replaces: /ENTRY_PACK/,
  },
  {
    name: 'Disney+ Standard with ads',
    lead: 'Stories for the whole family',
    logo: 'disneyLogo',
    picture: 'balloons',
    app: ['AMP_DISNEY_STANDARD_WITH_ADS', 'AMP_DISNEY_STANDARD_WITH_ADS_ROI'],
    options: [{ monthly: 599 }],
  },
  {
    name: 'Paramount+',
    lead: 'Big films and bigger series',
    logo: 'paramountLogo',
    picture: 'space',
    app: ['AMP_PARAMOUNT_PLUS', 'AMP_PARAMOUNT_PLUS_ROI'],
    options: [{ monthly: 499 }],
  },
  {
    name: 'discovery+',
    lead: 'Real life, wild places and cycling',
    logo: 'discoveryLogo',
    picture: 'mountains',
    app: ['AMP_DISCOVERY_PLUS', 'AMP_DISCOVERY_PLUS_ROI'],
    options: [{ monthly: 399 }],
    suitsSport: true,
  },
  {
    name: 'Hayu',
    lead: 'Reality shows on the day they air',
    logo: 'hayuLogo',
    picture: 'concert',
    app: ['AMP_HAYU', 'AMP_HAYU_ROI'],
    options: [{ monthly: 599 }],
  },
];

export const findProduct = (code: string) =>
  range.find(({ satellite = [], streamed = [], app = [] }) =>
    [...satellite, ...streamed, ...app].includes(code),
  );
