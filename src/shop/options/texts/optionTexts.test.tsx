import { getPincMessageForScid } from './usePincMessaging';
import { resolveCmsTerms } from './useProductOptionCmsData';

const sections = [{ key: 'offers', disclaimer: 'Offer ends soon' }];

test.each([
  [[{ body_text: 'One' }, { body_text: '' }], ['One']],
  [[{ body_text: '' }], []],
  [[], ['Offer ends soon']],
])('shows the disclaimer of the offers only if there are no terms: %j', (terms, lines) => {
  expect(resolveCmsTerms({ terms, sections })).toEqual(lines);
});

const detail = (key: string) => ({ attributes: { key, common: { body_text: `${key} may rise` } } });

test.each([
  ['of the product', [detail('SPORTS'), detail('CINEMA')], 'CINEMA may rise', 0],
  ['missing for the product', [detail('SPORTS')], undefined, 0],
  ['in an invalid response, which is reported', [{}, detail('CINEMA')], undefined, 1],
])('reads the notice of price increases %s', (_, included, message, reports) => {
  const emitEvent = jest.fn();
  const select = getPincMessageForScid({ scid: 'CINEMA', emitEvent, navLocation: 'here' });
  expect(select({ included })).toBe(message);
  expect(emitEvent).toHaveBeenCalledTimes(reports);
});
