import {
  capitalizeString,
  decodeCorvUnicodeString,
  padLeadingZero,
  removeNonNumerical,
} from './text';

test.each([
  ['an escaped name', String.raw`Caf\u00e9`, 'Café'],
  ['a name with quotes', String.raw`"Caf\u00e9"`, '"Café"'],
  ['a name with a real line break', 'Caf\\u00e9\n', 'Caf\\u00e9\n'],
  ['an escape that is not valid JSON', String.raw`\x41`, String.raw`\x41`],
  ['no name', null, null],
])('decodes a name from the home Wi-Fi platform: %s', (_, sent, expected) => {
  expect(decodeCorvUnicodeString(sent)).toBe(expected);
});

test('pads numbers with zeros, and capitalises texts', () => {
  expect([padLeadingZero(7, 2), padLeadingZero(-5, 3), padLeadingZero(123, 2)]).toEqual([
    '07',
    '0-5',
    '123',
  ]);
  expect([capitalizeString('fttp line'), capitalizeString(null)]).toEqual(['Fttp line', '']);
});

test('understands digits in the language of the phone', () => {
  expect(removeNonNumerical('٨٠ ۸۹ ८० ৮০ ੮੦ 80a')).toBe('808980808080');
});
