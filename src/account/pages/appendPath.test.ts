import { appendPath } from './appendPath';

describe.each(['https://www.orvo.example/messages', '/messages'])('the address %s', (page) => {
  test.each(['/welcome', '/2026/welcome?from=push', `/${encodeURIComponent('../bill?x')}`])(
    'accepts the path %s',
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
  ])('ignores the path %j', (path) => expect(appendPath(page, path)).toBe(page));
});
