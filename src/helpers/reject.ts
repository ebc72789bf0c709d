/**
 * Describes the items that `reject` leaves out: a test, a list of the items, an object with a value
 * that they have, or the name of a flag that is set.
 */
type Condition<Item> =
  ((item: Item) => unknown) | readonly Item[] | Partial<Item> | (keyof Item & string);

const read = (item: unknown, field: string): unknown => Object(item)[field];

function toTest<Item>(condition: Condition<Item>): (item: Item) => unknown {
  if (typeof condition === 'function') return condition;
  if (Array.isArray(condition)) return (item) => condition.includes(item);
  if (typeof condition === 'string') return (item) => read(item, condition) !== false;
  const unwanted = Object.entries(condition);
  return (item) => unwanted.some(([field, value]) => read(item, field) === value);
}

/** Returns the items that do not match the condition, in their order. */
export function reject<Item>(list: readonly Item[], condition: Condition<Item>): Item[] {
  const isUnwanted = toTest(condition);
  return list.filter((item) => !isUnwanted(item));
}
