import type { Module } from './readModules';

/** Shared modules that load together, and the on-demand scripts that need them. */
export type Share = { modules: Module[]; users: Set<string> };

type Options = {
  /**
   * The on-demand script that every signed-in start waits for. It must not load anything that it
   * does not need.
   */
  first?: string;
  /**
   * The minimum size of a piece, in characters. Smaller pieces are not worth a separate request.
   */
  smallest: number;
};

const sizeOf = ({ modules }: Share) => modules.reduce((sum, { code }) => sum + code.length, 0);

const join = (shares: Share[]): Share => ({
  modules: shares.flatMap(({ modules }) => modules),
  users: new Set(shares.flatMap(({ users }) => [...users])),
});

/**
 * Returns how much unnecessary code the users of `other` would load if `share` were merged into
 * `other`.
 */
const wasteOf = (share: Share, other: Share) =>
  sizeOf(share) * [...other.users].filter((user) => !share.users.has(user)).length;

function findNeeds(own: Module[], shared: Map<number, Module>) {
  // Iterating over a set includes the items that are added during the loop.
  const found = new Set(own);
  for (const { needs } of found) {
    for (const module of needs.flatMap((id) => shared.get(id) ?? [])) found.add(module);
  }
  return found;
}

function groupByUsers(shared: Module[], lateScripts: Record<string, Module[]>) {
  const byId = new Map(shared.map((module) => [module.id, module]));
  const needs = Object.entries(lateScripts).map(([name, own]) => ({
    name,
    modules: findNeeds(own, byId),
  }));

  const shares = new Map<string, Share>();
  for (const module of shared) {
    const users = needs.filter(({ modules }) => modules.has(module)).map(({ name }) => name);
    const share = shares.get(users.join()) ?? { modules: [], users: new Set(users) };
    share.modules.push(module);
    shares.set(users.join(), share);
  }
  return [...shares.values()];
}

function joinSmall(shares: Share[], smallest: number): Share[] {
  const [least, ...others] = shares.toSorted((a, b) => sizeOf(a) - sizeOf(b));
  if (!least || others.length === 0 || sizeOf(least) >= smallest) return shares;

  // Do not merge a small piece into a large one if some scripts would then load the large piece
  // only for the small one.
  const partners = others.filter((other) => sizeOf(other) < smallest || !wasteOf(other, least));
  if (partners.length === 0) return [least, ...joinSmall(others, smallest)];

  const cost = (other: Share) => wasteOf(least, other) + wasteOf(other, least);
  const partner = partners.reduce((best, other) => (cost(other) < cost(best) ? other : best));
  return joinSmall(
    others.map((share) => (share === partner ? join([share, least]) : share)),
    smallest,
  );
}

/** Divides the shared modules by the on-demand scripts that need them. */
export function divideShared(
  shared: Module[],
  lateScripts: Record<string, Module[]>,
  { first = '', smallest }: Options,
): Share[] {
  const shares = groupByUsers(shared, lateScripts);
  const early = shares.filter(({ users }) => users.has(first));
  const later = shares.filter(({ users }) => !users.has(first));
  return [join(early), ...joinSmall(later, smallest)].filter(({ modules }) => modules.length > 0);
}
