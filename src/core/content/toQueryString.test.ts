import { toQueryString } from './toQueryString';

test.each([
  [{ query: { key: { $in: ['a'] } } }, 'query%5Bkey%5D%5B%24in%5D%5B0%5D=a'],
  [
    { include: ['a', 'b'], imageRewrite: true },
    'include%5B0%5D=a&include%5B1%5D=b&imageRewrite=true',
  ],
  [{ query: { key: { $in: [] } }, include: [], locale: undefined, env: 'dev' }, 'env=dev'],
  [{ key: "Tom's (a&b=c)*!" }, 'key=Tom%27s%20%28a%26b%3Dc%29%2A%21'],
])('encodes %j as %s', (params, text) => {
  expect(toQueryString(params)).toBe(text);
});
