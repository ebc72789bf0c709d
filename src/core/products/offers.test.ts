import { getContractHeading, resolveShortestOffer } from './offers';

test('finds the offer that ends first', () => {
  const [endless, late, early] = [{}, { endDate: '2025-03-01' }, { endDate: '2024-12-31' }];
  expect(resolveShortestOffer([endless, late, early])).toBe(early);
  expect(resolveShortestOffer([endless])).toBeUndefined();
  expect(resolveShortestOffer([])).toBeNull();
});

test.each([
  ['a contract', { hasContract: true, isRoiCustomer: false }, '24 month contract'],
  ['an Irish contract', { hasContract: true, isRoiCustomer: true }, '24 month min term'],
  ['no contract', { hasContract: false, isRoiCustomer: false }, 'Monthly rolling'],
  ['no Irish contract', { hasContract: false, isRoiCustomer: true }, 'No min term'],
])('returns the heading for %s', (_, terms, expected) => {
  expect(getContractHeading({ ...terms, durationInMonths: 24 })).toBe(expected);
});
