import { isDefined, isRecord } from 'helpers/values';
import { getOperationName } from './documents';

type Path = readonly (string | number)[];
/** The errors of a GraphQL response. Each path leads to a field that failed. */
export type FieldErrors = readonly ({
  path?: Path;
  extensions?: { code?: unknown };
  /** The gateway's own format, in which the token's expiry is the code 401, for example. */
  cause?: { errorCodes?: unknown[] };
} | null)[];

/**
 * The fields without which a screen would tell the customer something untrue, for example that they
 * hold no television. If one of them is unknown, the query fails. Other fields may be missing.
 */
export const essentialFields: Record<string, readonly string[]> = {
  UserProfile: ['identity.permissions.authorised'],
  VipStatus: [
    'me.parties.customerLoyalty.registered.status',
    'me.parties.customerLoyalty.tenure.tier.code',
  ],
  // Without its rewards, a member's VIP tab would be empty.
  VipRewards: ['vip.rewards.group'],
  StashpotRollData: [
    'mobile.account.stashpot.currentBalance',
    'mobile.account.stashpot.hasEnoughDataToRoll',
  ],
  GetStashpotActivity: ['me.billingAccount.stashpot.transactionHistory.transactions.data'],
  Actions: ['actions'],
  ESim: ['mobile.plans.availableSim'],
  UserPortfolioProducts: [
    'me.portfolio.zelt',
    ...['reference', 'status'].map((field) => `me.portfolio.products.${field}`),
  ],
  // Without a contract, the package counts as rolling.
  UserBroadbandAndTalkProducts: ['me.portfolio.products.contract'],
  // Otherwise, a product that is in the basket could be added again.
  FetchBasket: ['sales.basket.monthlyItems.items.reference'],
  // An option without its price or contract is no offer.
  catalogueProducts: ['owned', 'cost', 'contract', 'offerTimeline', 'specialisations'].map(
    (field) => `sales.catalogue.products.${field}`,
  ),
  vendraCatalogue: ['sales.catalogue.products.owned'],
  crossSellCatalogue: ['sales.catalogue.products.owned'],
  CatalogueProduct: ['sales.catalogue.products.content.pricing'],
  recontractingOffers: ['sales.bundles'],
};

/** The first of these fields that an item has identifies it in a list. */
const idFields = ['id', 'portfolioProductId', 'accountNumber', 'reference'];

/** Replaces a list item. An item without an id belongs to its list, which is then replaced whole. */
function fillItem(items: readonly unknown[], last: unknown, [index, ...rest]: Path): unknown {
  const item = items[Number(index)];
  const id = isRecord(item) && idFields.find((name) => isDefined(item[name]));
  const lastItems: unknown[] = Array.isArray(last) ? last : [];
  if (!id && lastItems.length > 0) return lastItems;
  const isAlike = (other: unknown) => id && isRecord(other) && other[id] === item[id];
  // Two Wi-Fi pods have the same reference, that of their model. Neither gets the other's data.
  const isUnique = [items, lastItems].every((list) => list.filter(isAlike).length < 2);
  const lastItem = isUnique ? lastItems.find(isAlike) : undefined;
  return items.map((other, position) => (position === index ? fill(other, lastItem, rest) : other));
}

/**
 * Replaces the null to which the path leads with the value from the last response. A plain value
 * is only true together with the object that contains it, so that object is replaced whole: a bill
 * never has the dates of one month and the amount of another. What is still unknown is undefined,
 * because null means that there is nothing.
 */
function fill(value: unknown, last: unknown, path: Path): unknown {
  if (!isDefined(value)) return last ?? undefined;
  const [step, ...rest] = path;
  if (step === undefined) return value;
  if (Array.isArray(value)) return fillItem(value, last, path);
  if (!isRecord(value)) return value;
  const lastInner = isRecord(last) ? last[step] : undefined;
  const isPlain = isDefined(lastInner) && typeof lastInner !== 'object';
  if (!isDefined(value[step]) && isPlain) return last;
  return { ...value, [step]: fill(value[step], lastInner, rest) };
}

/** Returns the names of the fields from the root to the null, without list positions. */
function findNull(value: unknown, path: Path): string | undefined {
  let found = value;
  const names: string[] = [];
  for (const step of path) {
    if (!isDefined(found)) break;
    if (typeof step === 'string') names.push(step);
    found = Object(found)[step];
  }
  return isDefined(found) ? undefined : names.join('.');
}

const listNulls = (value: unknown): Path[] => {
  if (!isDefined(value)) return [[]];
  const entries = typeof value === 'object' ? Object.entries(value) : [];
  return entries.flatMap(([name, inner]) => {
    const step = Array.isArray(value) ? Number(name) : name;
    return listNulls(inner).map((path) => [step, ...path]);
  });
};

const contains = (field: string, other: string) => other === field || other.startsWith(`${field}.`);

/**
 * Thrown after a partial response has been stored in the query cache. The query then has data and
 * an error, as after a failed refetch: screens show the data, but it proves nothing about a change,
 * and the query is retried.
 */
export class PartialResponse extends Error {
  override name = 'PartialResponse';

  constructor(private readonly gaps: FieldErrors) {
    super('A part of the response is missing');
  }

  /** True if this part of the response is whole, for example "mobile.account". */
  hasAll(field: string) {
    return this.gaps.every((gap) => {
      const missing = gap?.path?.filter((step) => typeof step === 'string').join('.') ?? '';
      return missing !== '' && !contains(field, missing) && !contains(missing, field);
    });
  }
}

/**
 * Completes a partial response: replaces what failed with what the last response has in its place.
 * Returns undefined if an essential field remains unknown.
 */
export function completeResponse<Data>(
  document: string,
  partial: Data,
  errors: FieldErrors,
  last: unknown,
): Data | undefined {
  // An error without a path may have caused any of the nulls.
  const paths = errors.every((error) => error?.path)
    ? errors.map((error) => error?.path ?? [])
    : listNulls(partial);
  const completed = paths.reduce<unknown>((data, path) => fill(data, last, path), partial);
  const unknown = paths.flatMap((path) => findNull(completed, path) ?? []);
  const isUseless = essentialFields[getOperationName(document)?.split(' ')[1] ?? '']?.some(
    (field) => unknown.some((gap) => contains(field, gap) || contains(gap, field)),
  );
  return isUseless ? undefined : (completed as Data);
}
