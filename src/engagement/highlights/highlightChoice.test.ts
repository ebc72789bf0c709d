import { removeStaleHighlight, selectHighlightForHub } from './highlightChoice';

const remoteConfigHighlights = { home: ['upgrade'], broadband: ['rename', 'pause'] };

test.each([
  ['broadband', [], 'rename'],
  ['broadband', ['rename'], 'pause'],
  ['broadband', ['pause', 'rename'], undefined],
  ['tv', [], undefined],
] as const)('on %s, having seen %j, comes %s', (originHub, viewedHighlights, id) => {
  expect(selectHighlightForHub({ remoteConfigHighlights, viewedHighlights, originHub })).toBe(id);
});

test.each([
  ['what any hub lists is kept', ['rename', 'upgrade'], ['rename', 'upgrade']],
  ['every copy of a stale one goes', ['old', 'rename', 'old'], ['rename']],
  ['only the oldest stale one goes', ['older', 'old'], ['old']],
])('%s', (_, viewedHighlights, kept) => {
  expect(removeStaleHighlight({ remoteConfigHighlights, viewedHighlights })).toEqual(kept);
});
