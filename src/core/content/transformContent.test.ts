import { transformContent, transformContentWithoutIncludes } from './transformContent';

const page = {
  id: '1',
  type: 'page',
  attributes: { type: 'story', pods: 'replaced', terms: 'cleared', title: null, tags: ['a', null] },
  relationships: {
    pods: {
      data: [
        { type: 'pod', id: '7' },
        { type: 'pod', id: 'lacking' },
      ],
    },
    terms: { data: null },
  },
};
const body = JSON.stringify({
  data: [page, {}],
  included: [
    { type: 'media', id: '7', attributes: { key: 'same id, other type' } },
    { type: 'pod', id: '7', attributes: { key: 'intro', heading: null } },
  ],
});

test('puts included items in the places that name them, and drops what is null', () => {
  expect(transformContent(body)).toEqual([
    { id: '1', type: 'story', tags: ['a'], pods: [{ key: 'intro' }, {}] },
    { id: '', type: '' },
  ]);
});

test('without includes, the resource’s own type wins and relationships are passed over', () => {
  expect(transformContentWithoutIncludes(body)?.[0]).toEqual({
    id: '1',
    type: 'page',
    pods: 'replaced',
    terms: 'cleared',
    tags: ['a'],
  });
});

test.each(['{}', '{"data":null}', 'null'])('%s is nothing, which the cache can hold', (empty) => {
  expect(transformContent(empty)).toBeNull();
  expect(transformContentWithoutIncludes(empty)).toBeNull();
});

test.each([
  ['a page that is no JSON', '<html>'],
  ['a relationship that is no list', '{"data":[{"relationships":{"pods":{"data":{}}}}]}'],
])('%s fails', (_, broken) => {
  expect(() => transformContent(broken)).toThrow();
});
