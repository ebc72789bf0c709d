import { EN_GB } from 'helpers/locales';
import { TallisProducts } from './productLists';
import { TV_SCIDS } from './tvProducts';

const pucks = [...TallisProducts, TV_SCIDS[EN_GB].ORVO_BRIO_MINI];

/** Expects a product's `suid`, not its `reference`. */
export const isPuck = (code: string): boolean => pucks.includes(code);

/** Keeps only one of several pucks with the same type and status. */
export const rollUpPucks = <Item extends { suid: string; status: unknown }>(
  items: readonly Item[],
): Item[] =>
  items.filter(
    ({ suid, status }, index) =>
      !isPuck(suid) ||
      index === items.findIndex((other) => other.suid === suid && other.status === status),
  );
