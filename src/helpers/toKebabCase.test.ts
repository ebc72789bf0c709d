import { toKebabCase } from './toKebabCase';

test.each([
  ['manualRetry', 'manual-retry'],
  ['SSIDName', 'ssid-name'],
  [' Pod  Name ', 'pod-name'],
])('"%s" becomes "%s"', (text, expected) => expect(toKebabCase(text)).toBe(expected));
