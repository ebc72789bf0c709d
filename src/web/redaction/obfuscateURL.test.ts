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
])('%s is told as %s', (query, told) => {
  const url = new URL(page + query);
  const [obfuscated, isChanged] = obfuscateURL(url);
  expect([obfuscated.href, isChanged]).toEqual([page + told, told !== query]);
  expect(url.search).toBe(query);
});

test('a rule keeps to the addresses it is for', () => {
  const rules = [{ query_parameter: 'pin', if_matching: /\/tv/g }];
  const tell = (url: string) => obfuscateURL(new URL(url), rules)[0].search;
  expect(['tv', 'tv', 'bill'].map((path) => tell(`https://site/${path}?pin=1`))).toEqual([
    '?pin=PIN',
    '?pin=PIN',
    '?pin=1',
  ]);
});

test('what is no address is left out', () => {
  expect(redactAddress('/page?code=secret')).toBeUndefined();
});

test('nobody can follow a signed link that was told, whatever the rules', () => {
  obfuscation.rules = [];
  const signature = '0123456789abcdef'.repeat(4);
  expect(redactAddress(`${page}/B/${signature}/golf?x=1`)).toBe(`${page}/B/SIGNATURE/golf?x=1`);
});

test('the operator’s rules replace the built-in ones, and a later mistake leaves them in force', () => {
  for (const rules of ['[{"query_parameter":"pin"}]', '[{"pattern":"no slashes"}]']) {
    remoteValues.url_obfuscation_rules = rules;
    updateObfuscationRules();
    expect(redactAddress(`${page}?pin=1&code=2`)).toBe(`${page}?pin=PIN&code=2`);
  }
});
