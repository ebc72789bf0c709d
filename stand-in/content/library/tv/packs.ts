import type { PictureName } from '../../../pictures';
import { type Edition, link, page, type SectionDraft } from '../../editor';

type Reasons = Partial<Record<PictureName, string>>;

type Pack = {
  name: string;
  /** The standard price without a minimum term. */
  monthly: number;
  banner: PictureName;
  icon: PictureName;
  lead: string;
  reasons: Reasons;
  channels?: PictureName;
};

/** Icons with captions. The app finds these "reasons to buy" by the "rtb" in their keys. */
export const reasonsToBuy = (reasons: Reasons) =>
  Object.fromEntries(
    Object.entries(reasons).map(([picture, caption], index) => [
      `.rtb${index + 1}`,
      { picture: picture as PictureName, caption },
    ]),
  );

/**
 * Keep these in the order of the cards on the landing page: each card opens the tab with the same
 * index.
 */
const packs: Pack[] = [
  {
    name: 'Orvo Cinema',
    monthly: 13,
    banner: 'cinema',
    icon: 'cinemaLogo',
    lead: 'A new premiere every Friday, and a thousand favourites in between.',
    reasons: {
      ticketSpot: 'The latest films, months after the cinema',
      popcornSpot: 'Over 1,000 to watch whenever you like',
      playSpot: 'No adverts, from titles to credits',
    },
    channels: 'cinemaChannels',
  },
  {
    name: 'Orvo Sports',
    monthly: 27,
    banner: 'stadium',
    icon: 'sportsLogo',
    lead: 'The matches everyone will be talking about on Monday.',
    reasons: {
      footballSpot: 'Over 200 live league games a season',
      speedSpot: 'Every practice, qualifying and race',
      phoneSpot: 'Watch on your phone when you’re out',
    },
    channels: 'sportsChannels',
  },
  {
    name: 'Orvo Kids',
    monthly: 6,
    banner: 'cartoons',
    icon: 'kidsLogo',
    lead: 'Their favourite characters, in a place that’s just for them.',
    reasons: {
      starSpot: 'Thousands of episodes, sorted by age',
      padlockSpot: 'A safe mode that only your PIN can leave',
      moonSpot: 'Bedtime stories that switch themselves off',
    },
    channels: 'kidsChannels',
  },
  {
    name: 'Ultra HD',
    monthly: 6,
    banner: 'reef',
    icon: 'ultraHdLogo',
    lead: 'Four times the detail of HD, with sound that fills the room.',
    reasons: {
      tvSpot: 'Live sport, films and drama in 4K',
      speakerSpot: 'Surround sound on hundreds of titles',
    },
  },
];

export const packCards = ({ local }: Edition) =>
  packs.map(
    ({ name, monthly, banner, icon }): SectionDraft => ({
      heading: name,
      sub_heading: `${local('£', '€')}${monthly} a month`,
      media: { '.Banner': banner, '.Icon': icon },
    }),
  );

export const additionalPacks = page('zuviz3.TvProspectNative.AdditionalTVPacks', {
  title: 'TV packs',
  pods: {
    '.contentPackSegment': {
      sections: packs.map(({ name, banner, icon, lead, reasons, channels }) => ({
        heading: name,
        sub_heading: lead,
        body: 'Why you’ll love it',
        highlight: 'Channels in this pack',
        media: {
          '.Banner': banner,
          '.Icon': icon,
          ...reasonsToBuy(reasons),
          ...(channels && { '.channels': channels }),
        },
        buttons: { '.cta': ['Choose how to watch', link.site('/tv')] },
      })),
    },
  },
});
