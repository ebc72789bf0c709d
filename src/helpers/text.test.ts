import { fillTemplate, interpolate } from './templates';
import { capitalizeString, decodeCorvUnicodeString, padLeadingZero } from './text';

test.each([
  ['an escaped name', String.raw`Caf\u00e9`, 'Café'],
  ['a name with quotes', String.raw`"Caf\u00e9"`, '"Café"'],
  ['a name with a real line break', 'Caf\\u00e9\n', 'Caf\\u00e9\n'],
  ['an escape that JSON does not know', String.raw`\x41`, String.raw`\x41`],
  ['no name', null, null],
])('decodes %s', (_, sent, expected) => {
  expect(decodeCorvUnicodeString(sent)).toBe(expected);
});

test('a template with a gap gives no text, unless it is filled plainly', () => {
  const text = '%%duration%% month %%kind%%';
  expect(interpolate(text, { duration: 24, kind: '$& contract' })).toBe('24 month $& contract');
  expect(interpolate(text, { duration: 0, kind: 'contract' })).toBe('');
  expect(interpolate('Monthly rolling')).toBe('Monthly rolling');
  expect(interpolate(undefined)).toBe('');
  expect(fillTemplate(text, { duration: 0 })).toBe('0 month ');
});

test('small changes of a text', () => {
  expect([padLeadingZero(7, 2), padLeadingZero(-5, 3), padLeadingZero(123, 2)]).toEqual([
    '07',
    '0-5',
    '123',
  ]);
  expect([capitalizeString('fttp line'), capitalizeString(null)]).toEqual(['Fttp line', '']);
});
