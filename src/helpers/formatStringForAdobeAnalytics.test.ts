import { formatStringForAdobeAnalytics } from './formatStringForAdobeAnalytics';

test.each([
  ['removes punctuation and joins words with dashes', 'Sorry, try again!', 'sorry-try-again'],
  ['removes accents but keeps the letters', 'Café Ça', 'cafe-ca'],
  [
    'replaces a symbol between spaces with a single dash',
    'TV & broadband – new',
    'tv-broadband-new',
  ],
  ['removes letters of other scripts', 'Größe 東', 'groe-'],
  ['keeps 255 characters', 'a'.repeat(255), 'a'.repeat(255)],
  ['shortens longer texts', 'a'.repeat(256), `${'a'.repeat(252)}...`],
])('%s', (_, text, name) => {
  expect(formatStringForAdobeAnalytics(text)).toBe(name);
});
