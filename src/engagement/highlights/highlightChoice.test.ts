import { removeStaleHighlight, selectHighlightForHub } from './highlightChoice';

const remoteConfigHighlights = { home: ['upgrade'], broadband: ['rename', 'pause'] };

test.each([
  ['broadband', [], 'rename'],
  ['broadband', ['rename'], 'pause'],
  ['broadband', ['pause', 'rename'], undefined],
  ['tv', [], undefined],
] as const)(
  'on the hub "%s", a customer who has seen %j gets %s',
  (originHub, viewedHighlights, id) => {
    expect(selectHighlightForHub({ remoteConfigHighlights, viewedHighlights, originHub })).toBe(id);
  },
);

test.each([
  ['keeps highlights that any hub lists', ['rename', 'upgrade'], ['rename', 'upgrade']],
  ['removes every copy of a stale highlight', ['old', 'rename', 'old'], ['rename']],
  ['removes only the oldest stale highlight', ['older', 'old'], ['old']],
])('%s', (_, viewedHighlights, kept) => {
  expect(removeStaleHighlight({ remoteConfigHighlights, viewedHighlights })).toEqual(kept);
});
