/*
 * Checks how the states of a product become the details and prices for display. `read` wraps a
 * product in a minimal response body and returns the first transformed variant.
 */
import type { ContentProduct } from 'core/content';
import { transformProductVariant } from './transformProductVariant';

/**
 * Without a product, `pod` is undefined and JSON.stringify drops it, so the entry has only a key.
 */
const read = (product?: ContentProduct) =>
  transformProductVariant(
    JSON.stringify({ data: [{ attributes: { key: 'SPORT', pod: product && [{ product }] } }] }),
  )?.[0];

test.each([
  ['active', 'a month', 'until %%endDate%%'],
  ['downgrading', 'a month', 'until %%endDate%%'],
  ['options:active', 'a month', 'for %%duration%% months'],
  ['active', '', ''],
])(
  'in the state "%s" with the suffix "%s", the price has the duration "%s"',
  (state, suffix, duration) => {
    // The empty first extension proves that the offer is searched for and not taken by position.
    const extensions = [{}, { existing_customer: { suffix } }];
    const variant = read({ states: [{ state, product_price: [{ extensions }] }] });
    expect(variant?.stateDetails[0]?.price).toMatchObject({ suffix, duration, legend: '' });
  },
);

test('returns no details for an unknown state', () => {
  const variant = read({
    states: [{ state: 'Active' }, { state: 'adding', ctas: [{ url: 'x' }] }],
  });
  // The capital letter makes "Active" unknown: `states` keeps both entries, `stateDetails` only
  // "adding".
  expect(variant?.states).toHaveLength(2);
  expect(variant?.stateDetails).toMatchObject([
    { key: 'adding', heading: '', ctas: [{ key: '', text: '', href: 'x' }] },
  ]);
});

test('accepts a product without content', () => {
  expect(read()).toMatchObject({ reference: 'SPORT', stateDetails: [], portfolioLineItems: [] });
});
