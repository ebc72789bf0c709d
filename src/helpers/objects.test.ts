import { findKeyByArrayValue, mapFromObject } from './objects';

test('each selector is applied to the source, and what is no selector gives nothing', () => {
  const selectors = { length: (text: string) => text.length, other: 7 };
  expect(mapFromObject('hub', selectors)).toStrictEqual({ length: 3, other: undefined });
});

test('a value is found in the first list that holds it', () => {
  const lists = { fast: ['A'], faster: ['B'], fastest: ['B'] };
  expect(['B', 'C'].map((value) => findKeyByArrayValue(lists, value))).toEqual(['faster', null]);
});
