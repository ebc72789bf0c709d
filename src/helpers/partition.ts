/**
 * Splits a list into the items that pass the test and those that fail it. Both keep their order.
 */
export function partition<T>(list: readonly T[], test: (member: T) => boolean): [T[], T[]] {
  const passed: T[] = [];
  const others: T[] = [];
  for (const member of list) (test(member) ? passed : others).push(member);
  return [passed, others];
}
