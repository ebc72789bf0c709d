import { appendPath } from './appendPath';

describe.each(['https://www.orvo.example/messages', '/messages'])('below %s', (page) => {
  test.each(['/welcome', '/2026/welcome?from=push', `/${encodeURIComponent('../bill?x')}`])(
    'appends %s unchanged',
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
  ])('ignores %j', (path) => expect(appendPath(page, path)).toBe(page));
});
