/** Like `Object.entries`, but with the exact type of the keys. */
export const entries = <T extends object>(object: T) =>
  Object.entries(object) as [keyof T & string, T[keyof T]][];

export const objectValueMap = <T extends object, Result>(
  object: T,
  transform: (value: T[keyof T]) => Result,
) =>
  Object.fromEntries(entries(object).map(([key, value]) => [key, transform(value)])) as Record<
    keyof T,
    Result
  >;

type Selected<Selectors> = {
  [Key in keyof Selectors]: Selectors[Key] extends (source: never) => infer Result
    ? Result
    : undefined;
};

/** Calls each selector with the source. Returns the results under the keys of the selectors. */
export const mapFromObject = <Selectors extends object>(source: unknown, selectors: Selectors) =>
  objectValueMap(selectors, (select) =>
    typeof select === 'function' ? select(source) : undefined,
  ) as Selected<Selectors>;

/** Returns the key of the first list that contains the value. */
export const findKeyByArrayValue = <Key extends string, Value>(
  lists: Record<Key, readonly Value[]>,
  value: Value,
): Key | null => entries(lists).find(([, list]) => list.includes(value))?.[0] ?? null;
