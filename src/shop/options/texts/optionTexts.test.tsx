import { getPincMessageForScid } from './usePincMessaging';
import { resolveCmsTerms } from './useProductOptionCmsData';

const sections = [{ key: 'offers', disclaimer: 'Offer ends soon' }];

test.each([
  [[{ body_text: 'One' }, { body_text: '' }], ['One']],
  [[{ body_text: '' }], []],
  [[], ['Offer ends soon']],
])('the small print of the offers stands in only for no terms at all: %j', (terms, lines) => {
  expect(resolveCmsTerms({ terms, sections })).toEqual(lines);
});

const detail = (key: string) => ({ attributes: { key, common: { body_text: `${key} may rise` } } });

test.each([
  ['its own', [detail('SPORTS'), detail('CINEMA')], 'CINEMA may rise', 0],
  ['none', [detail('SPORTS')], undefined, 0],
  ['none, and a report, from a broken answer', [{}, detail('CINEMA')], undefined, 1],
])('a product’s notice of price increases: %s', (_, included, message, reports) => {
  const emitEvent = jest.fn();
  const select = getPincMessageForScid({ scid: 'CINEMA', emitEvent, navLocation: 'here' });
  expect(select({ included })).toBe(message);
  expect(emitEvent).toHaveBeenCalledTimes(reports);
});
