import { fromMirror, toMirror } from './mirror';

const mirror = 'http://stand-in.test/stand-in/web';

test.each([
  ['https://www.orvo.example/help?a=1#top', `${mirror}/help?a=1#top`],
  ['https://community.orvo.example/', `${mirror}/@community.orvo.example/`],
  ['https://example.com/help', 'https://example.com/help'],
  ['tel:08081570192', 'tel:08081570192'],
  [`${mirror}site/help`, `${mirror}site/help`],
])('%s is served at %s, and can be converted back', (name, served) => {
  expect(toMirror(name)).toBe(served);
  expect(fromMirror(served)).toBe(name);
});

test('a path cannot leave the mirror', () => {
  expect(toMirror('https://www.orvo.example/%2e%2e/../control')).toBe(`${mirror}/control`);
});

test('recognises the mirror by its origin alone', () => {
  expect(fromMirror('http://stand-in.test')).toBe('https://www.orvo.example');
});
