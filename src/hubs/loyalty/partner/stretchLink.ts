import { KovaEnvironmentVariables } from 'config/settings';
import { digest } from 'platform/digest';

/** The path of a reward category on the partner's website. `category` is in lower case. */
export type Mapping = { category?: string; path?: string };

type CustomerBand = 'A' | 'B' | 'C' | 'D';

const bands = new Map<unknown, CustomerBand>([
  ['100', 'A'],
  ['200', 'B'],
  ['300', 'C'],
  ['400', 'D'],
]);

const contentCategories = new Map([
  ['competition', 'Comp'],
  ['sports', 'Sport'],
]);

const getCustomerBand = (tierCode?: string | null) => bands.get(tierCode) ?? 'A';

const matchCategoryToContent = (category: string) =>
  contentCategories.get(category.toLowerCase()) ?? category;

/** Returns the date in the customer's time zone, such as "20260305". */
const todayString = (date: Date) =>
  [date.getFullYear(), date.getMonth() + 1, date.getDate()]
    .map((part) => String(part).padStart(2, '0'))
    .join('');

function readSetting(name: string) {
  const value = KovaEnvironmentVariables.getValue(name);
  if (!value) throw new Error(`This build has no ${name}`);
  return value;
}

type Signed = { date: Date; partyId: string; userTierBand: CustomerBand; category: string };

function urlChecksum({ date, partyId, userTierBand, category }: Signed) {
  const key = readSetting('STRETCH_CHECKSUM_KEY');
  return digest.sha256([key, partyId, todayString(date), userTierBand, category].join('$'));
}

/** Rejects "." and "..", because browsers resolve them as relative paths even when encoded. */
const isSegment = (text?: string): text is string => !!text && text !== '.' && text !== '..';

export type LinkFacts = {
  mappings: readonly Mapping[];
  category: string;
  partyId: string;
  tierCode?: string | null;
  promoId?: string;
  trackingId?: string;
};

/**
 * Returns the customer's personal link to the partner's website, which is valid for one day.
 * Returns undefined for an unknown category.
 */
export async function generateWebUrl(facts: LinkFacts, date = new Date()) {
  const { mappings, partyId, promoId, trackingId } = facts;
  const category = matchCategoryToContent(facts.category).toLowerCase();
  const path = mappings.find((mapping) => mapping.category === category)?.path;
  if (path === undefined) return undefined;

  const userTierBand = getCustomerBand(facts.tierCode);
  const checksum = await urlChecksum({ date, partyId, userTierBand, category });
  const segments = [partyId, userTierBand, checksum, promoId].filter(isSegment);
  const address = [readSetting('STRETCH_BASE_URL'), path, ...segments.map(encodeURIComponent)];
  return address.join('/') + (trackingId ? `?trackid=${encodeURIComponent(trackingId)}` : '');
}
