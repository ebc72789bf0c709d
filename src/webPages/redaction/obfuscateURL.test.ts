import { defaultURLObfuscationRules } from 'config/remote';
import { remoteValues } from 'platform/remoteConfig/memory';
import { obfuscateURL, obfuscation, redactAddress, updateObfuscationRules } from './obfuscateURL';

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

test('always removes the signature of a signed link', () => {
  obfuscation.rules = [];
  const signature = '0123456789abcdef'.repeat(4);
  expect(redactAddress(`${page}/B/${signature}/golf?x=1`)).toBe(`${page}/B/SIGNATURE/golf?x=1`);
});

test('the operator’s rules replace the defaults, and stay in use after an invalid update', () => {
  for (const rules of ['[{"query_parameter":"pin"}]', '[{"pattern":"no slashes"}]']) {
    remoteValues.url_obfuscation_rules = rules;
    updateObfuscationRules();
    expect(redactAddress(`${page}?pin=1&code=2`)).toBe(`${page}?pin=PIN&code=2`);
  }
});
