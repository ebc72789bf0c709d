import { isDefined, isRecord } from 'helpers/values';
import { getOperationName } from './documents';

type Path = readonly (string | number)[];
/** The errors of a GraphQL response. Each path leads to a field that failed. */
export type FieldErrors = readonly ({ path?: Path } | null)[];

/**
 * The fields without which a screen would tell the customer something untrue, for example that they
 * hold no television. If one of them is unknown, the query fails. Other fields may be missing.
 */
const essentialFields: Record<string, readonly string[]> = {
  UserProfile: [
    'identity.permissions.authorised',
    ...['tv', 'broadband', 'talk', 'mobile', 'zelt'].map((service) => `me.portfolio.${service}`),
  ],
  VipStatus: ['me.parties.customerLoyalty'],
  Mobile: ['mobile.plans.usage', 'mobile.plans.dataPlans'],
  StashpotRollData: [
    'mobile.plans.usage',
    'mobile.plans.dataPlans',
    'mobile.account.stashpot.currentBalance',
  ],
  GetStashpotActivity: ['me.billingAccount.stashpot.transactionHistory.transactions'],
  Actions: ['actions'],
  ESim: ['mobile.plans.availableSim'],
};

/** The first of these fields that an item has identifies it in a list. */
const idFields = ['id', 'portfolioProductId', 'accountNumber', 'reference'];

/**
 * Returns the item of the last response that has the same id, because items may have moved. Items
 * without an id are identified by their position.
 */
function findSame(items: readonly unknown[], index: number, lastItems: unknown) {
  const item = items[index];
  if (!isRecord(item) || !Array.isArray(lastItems)) return undefined;
  const id = idFields.find((name) => isDefined(item[name]));
  if (!id) return items.length === lastItems.length ? lastItems[index] : undefined;
  const isSame = (other: unknown) => isRecord(other) && other[id] === item[id];
  return isSame(lastItems[index]) ? lastItems[index] : lastItems.find(isSame);
}

/** Replaces the null to which the path leads with the value from the last response. */
function fill(value: unknown, last: unknown, [step, ...rest]: Path): unknown {
  if (!isDefined(value)) return last ?? value;
  if (step === undefined) return value;
  if (Array.isArray(value)) {
    return value.map((item, index) =>
      index === step ? fill(item, findSame(value, index, last), rest) : item,
    );
  }
  if (!isRecord(value)) return value;
  return { ...value, [step]: fill(value[step], isRecord(last) ? last[step] : undefined, rest) };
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
 * Completes a partial response: replaces exactly the fields that failed with those of the last
 * response. Returns undefined if an essential field remains unknown.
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
