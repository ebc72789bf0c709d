import { formatStringForAdobeAnalytics } from './formatStringForAdobeAnalytics';

test.each([
  ['punctuation goes and words are joined', 'Sorry, try again!', 'sorry-try-again'],
  ['accents go, their letters stay', 'Café Ça', 'cafe-ca'],
  ['a sign between blanks leaves one dash', 'TV & broadband – new', 'tv-broadband-new'],
  ['other scripts go', 'Größe 東', 'groe-'],
  ['255 characters are kept', 'a'.repeat(255), 'a'.repeat(255)],
  ['more are cut', 'a'.repeat(256), `${'a'.repeat(252)}...`],
])('%s', (_, text, name) => {
  expect(formatStringForAdobeAnalytics(text)).toBe(name);
});
