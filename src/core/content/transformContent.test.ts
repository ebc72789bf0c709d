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

test('replaces references with the included items and removes nulls', () => {
  expect(transformContent(body)).toEqual([
    { id: '1', type: 'story', tags: ['a'], pods: [{ key: 'intro' }, {}] },
    { id: '', type: '' },
  ]);
});

test('without includes, keeps the resource’s own type and ignores its relationships', () => {
  expect(transformContentWithoutIncludes(body)?.[0]).toEqual({
    id: '1',
    type: 'page',
    pods: 'replaced',
    terms: 'cleared',
    tags: ['a'],
  });
});

test('a slip of an editor affects nothing else', () => {
  const attributes = {
    heading: { text: 'Not a text' },
    url: ' https://www.orvo.example/help',
    cta: [{ key: null, text: 'Draft' }, null, { key: 'bills ', text: 'Bills' }],
    media: [{ caption: 'Draft' }, { asset: {} }, { key: 'icon' }],
    section: [{ text: 'In some lists, no item has a key' }, { text: 'They must stay different' }],
    children: [
      { key: 'tv', heading: 'TV' },
      { key: null, heading: '', media: [], cta: [{ text: 'More' }], _metadata: { uid: 'Draft' } },
      { heading: 'A row without a key', cta: [{ text: 'More' }] },
      { media: [{ key: 'logo' }] },
    ],
  };
  expect(transformContent(JSON.stringify({ data: [{ attributes }] }))).toEqual([
    {
      id: '',
      type: '',
      url: 'https://www.orvo.example/help',
      cta: [{ key: 'bills', text: 'Bills' }],
      media: [{ key: 'unnamed-0', asset: {} }, { key: 'icon' }],
      section: [
        { key: 'unnamed-0', text: 'In some lists, no item has a key' },
        { key: 'unnamed-1', text: 'They must stay different' },
      ],
      children: [
        { key: 'tv', heading: 'TV' },
        { key: 'unnamed-1', heading: 'A row without a key', cta: [{ key: '', text: 'More' }] },
        { key: 'unnamed-2', media: [{ key: 'logo' }] },
      ],
    },
  ]);
});

test.each(['{}', '{"data":null}', 'null'])(
  'returns null for %s, because the query cache does not accept undefined',
  (empty) => {
    expect(transformContent(empty)).toBeNull();
    expect(transformContentWithoutIncludes(empty)).toBeNull();
  },
);

test.each([
  ['a body that is not JSON', '<html>'],
  ['a relationship that is not a list', '{"data":[{"relationships":{"pods":{"data":{}}}}]}'],
])('throws for %s', (_, broken) => {
  expect(() => transformContent(broken)).toThrow();
});
