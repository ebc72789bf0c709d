import { findKeyByArrayValue, mapFromObject } from './objects';

test('applies each selector to the source, and returns undefined for other values', () => {
  const selectors = { length: (text: string) => text.length, other: 7 };
  expect(mapFromObject('hub', selectors)).toStrictEqual({ length: 3, other: undefined });
});

test('returns the key of the first list that contains the value', () => {
  const lists = { fast: ['A'], faster: ['B'], fastest: ['B'] };
  expect(['B', 'C'].map((value) => findKeyByArrayValue(lists, value))).toEqual(['faster', null]);
});
