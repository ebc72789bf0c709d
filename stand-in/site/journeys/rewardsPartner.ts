import { createHash } from 'node:crypto';
import { addDays, format } from 'date-fns';
import settings from '../../../environments/local.json';
import { type Promotion, shelves } from '../../loyalty/partner';
import { cards, facts, paragraph } from '../blocks';
import type { Journey, Page, Visit } from '../journey';

const base = new URL(settings.STRETCH_BASE_URL);

const refusal: Page = {
  title: 'This link doesn’t work',
  lead: 'Links are personal, and last for a day. Open the reward in the My Orvo app to get a new one.',
  picture: 'padlockSpot',
};

/**
 * Returns the valid checksums for a link. A checksum contains the date on the customer's phone. In
 * a different time zone, that can be yesterday or tomorrow, so those dates are valid too.
 */
const getChecksums = (partyId: string, band: string, category: string) =>
  [-1, 0, 1].map((days) => {
    const day = format(addDays(new Date(), days), 'yyyyMMdd');
    const signed = [settings.STRETCH_CHECKSUM_KEY, partyId, day, band, category].join('$');
    return createHash('sha256').update(signed).digest('hex');
  });

const describe = ({ title, text, picture, code }: Promotion): Page => ({
  title,
  lead: text,
  picture,
  content: [
    facts([
      ['Your code', code],
      ['Good for', '30 days'],
    ]),
    paragraph('Type it in when you book or enter, or show this page when you get there.'),
  ],
});

/**
 * The partner identifies a member only by the link, which has the form
 * ".../path/party/band/checksum/promotion".
 */
function showPartnerPage({ url }: Visit): Page {
  const segments = url.pathname.slice(base.pathname.length + 1).split('/');
  const [path, partyId = '', band = '', checksum = '', promoId] = segments;
  const shelf = shelves.find((shelf) => shelf.path === path);
  if (!shelf || !getChecksums(partyId, band, shelf.category).includes(checksum)) return refusal;

  const promotion = shelf.promotions.find(({ id }) => id === promoId);
  if (promotion) return describe(promotion);

  const ownLink = [base.href, path, partyId, band, checksum].join('/');
  return {
    title: shelf.title,
    lead: shelf.lead,
    content: cards(shelf.promotions.map((it) => ({ ...it, to: `${ownLink}/${it.id}` }))),
  };
}

export const rewardsPartner: Journey = { [`${base.host}/*`]: showPartnerPage };
