import { getRootDomainFromUrl } from './getRootDomainFromUrl';

test.each([
  ['https://gateway.orvo.com:8443/graphql', '.orvo.com'],
  ['https://api.gateway.orvo.com', '.orvo.com'],
  ['https://gateway.orvo.co.uk', '.orvo.co.uk'],
  ['https://orvo.ie', '.orvo.ie'],
  ['http://localhost:4000', undefined],
  ['http://192.168.1.20:4000', undefined],
  ['http://[::1]:4000', undefined],
])('the cookies of %s are valid for %s', (url, domain) => {
  expect(getRootDomainFromUrl(url)).toBe(domain);
});
