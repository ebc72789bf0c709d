import { appendPath } from './appendPath';

describe.each(['https://www.orvo.example/messages', '/messages'])('beneath %s', (page) => {
  test.each(['/welcome', '/2026/welcome?from=push', `/${encodeURIComponent('../bill?x')}`])(
    '%s is appended as it stands',
    (path) => expect(appendPath(page, path)).toBe(page + path),
  );

  test.each([
    undefined,
    ['/welcome'],
    '-archive',
    '@evil.example/',
    '?next=https://evil.example',
    '/..',
    '/../bill/pay',
    '/../messages-archive',
    '/welcome/../../bill',
    '/%2e%2E/bill',
    '/..\\bill',
    '/.\t./bill',
    '/.%%nothing%%./bill',
  ])('%j is left out', (path) => expect(appendPath(page, path)).toBe(page));
});
