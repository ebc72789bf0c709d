import { defaultURLObfuscationRules } from 'config/remote';
import { remoteValues } from 'platform/remoteConfig/memory';
import { obfuscateURL, obfuscation, redactAddress, updateObfuscationRules } from './redactAddress';

const page = 'https://site/page';

afterEach(() => {
  obfuscation.rules = defaultURLObfuscationRules;
});

test.each([
  ['?adobe_mc=abc&x=1', '?adobe_mc=ADOBE_MC&x=1'],
  ['?code=one&code=two', '?code=CODE'],
  ['?a=%2F%3Fcode%3Dxyz&b=%2F%3Fcode%3dabc', '?a=%2F%3Fcode%3DAUTH_CODE&b=%2F%3Fcode%3dAUTH_CODE'],
  ['?next=adobe_mc%3DMCMID', '?next=adobe_mc%3DADOBE_MC'],
  ['?postcode=LS6', '?postcode=LS6'],
])('redacts %s to %s', (query, redacted) => {
  const url = new URL(page + query);
  const [obfuscated, isChanged] = obfuscateURL(url);
  expect([obfuscated.href, isChanged]).toEqual([page + redacted, redacted !== query]);
  expect(url.search).toBe(query);
});

test('applies a rule only to matching addresses', () => {
  const rules = [{ query_parameter: 'pin', if_matching: /\/tv/g }];
  const redactQuery = (url: string) => obfuscateURL(new URL(url), rules)[0].search;
  expect(['tv', 'tv', 'bill'].map((path) => redactQuery(`https://site/${path}?pin=1`))).toEqual([
    '?pin=PIN',
    '?pin=PIN',
    '?pin=1',
  ]);
});

test('returns undefined for an invalid address', () => {
  expect(redactAddress('/page?code=secret')).toBeUndefined();
});

const signature = '0123456789abcdef'.repeat(4);

test.each([
  [
    'secrets and email addresses',
    '/a?x=1&access_token=s&newPassword=s%26s&api-key=s&user%5Bemail%5D=s&keyword=tv',
    '/a?x=1&access_token=REDACTED&newPassword=REDACTED&api-key=REDACTED&user%5Bemail%5D=REDACTED&keyword=tv',
  ],
  [
    'those in the address of another page',
    '/a?next=%2Freset%3Ftoken%3Ds%26email%3Ds&again=%252Fb%253Ftoken%253Ds&x=1',
    '/a?next=%2Freset%3Ftoken%3DREDACTED&again=%252Fb%253Ftoken%253DREDACTED&x=1',
  ],
  ['the fragment', '/a#id_token=s', '/a'],
  [
    'the party id and the signature of a signed link',
    `/vip/party-7/B/${signature}/golf?next=%2Fvip%2Fparty-7%2FB%2F${signature}`,
    '/vip/PARTY_ID/B/SIGNATURE/golf?next=%2Fvip%2FPARTY_ID%2FB%2FSIGNATURE',
  ],
])('hides %s, whatever the operator’s rules are', (_, path, redacted) => {
  obfuscation.rules = [];
  expect(redactAddress(`https://me:s@site${path}`)).toBe(`https://site${redacted}`);
});

test('the operator’s rules replace the defaults, and stay in use after an invalid update', () => {
  for (const rules of ['[{"query_parameter":"pin"}]', '[{"pattern":"no slashes"}]']) {
    remoteValues.url_obfuscation_rules = rules;
    updateObfuscationRules();
    expect(redactAddress(`${page}?pin=1&code=2`)).toBe(`${page}?pin=PIN&code=2`);
  }
});
