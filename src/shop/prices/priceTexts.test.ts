import {
  getFreeTrialPriceDescription,
  getOfferDurationString,
  getSuffix,
  resolvePriceString,
} from './priceTexts';

test.each([
  [{ main: 25, fractional: 0 }, '£25'],
  [{ main: 25, fractional: 5 }, '£25.05'],
  [{ main: 25, fractional: 50 }, '£25.50'],
  [{ main: 0, fractional: 99 }, '£0.99'],
  [{ main: 0 }, '£0'],
  [{ main: 5, negative: true }, '-£5'],
  [null, undefined],
])('formats the price %j as %s', (amount, text) => {
  expect(resolvePriceString(amount, '£')).toBe(text);
});

test.each([
  ['P6M', '6 months'],
  ['P1M', '1 month'],
  ['P7D', '7 days'],
  ['P1Y6M', '18 months'],
  ['P1M2W', '1 month and 2 weeks'],
  ['soon', ''],
  [null, ''],
])('formats the duration %s as "%s"', (duration, text) => {
  expect(getOfferDurationString(duration)).toBe(text);
});

const year = { duration: 'P12M', endDate: '2031-01-01', price: { main: 26, fractional: 50 } };
const week = { duration: 'P7D', endDate: '2030-01-08' };

test.each([
  ['with the offer that ends first', [year, week], '£13', 'a month for 7 days'],
  ['without an offer if there is no previous price', [year], '', 'a month'],
  ['without an offer if it has no end date', [{ duration: 'P6M' }], '£13', 'a month'],
  ['without an offer if it has no duration', [{ endDate: '2030-01-08' }], '£13', 'a month'],
])('returns the price suffix %s', (_, offerTimeline, undiscountedPrice, suffix) => {
  expect(getSuffix({ offerTimeline, undiscountedPrice })).toBe(suffix);
});

test.each([
  [[week, year], 'GBP', '7 days on us, then £26.50 a month for 12 months.'],
  [[week, year], undefined, '7 days on us, then €26.50 a month for 12 months.'],
  [[week], 'GBP', undefined],
  [[week, { duration: 'P12M' }], 'GBP', undefined],
])('describes a trial only if all parts are known: %#', (offerTimeline, currency, text) => {
  expect(getFreeTrialPriceDescription({ offerTimeline, currency })).toBe(text);
});
