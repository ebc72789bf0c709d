import { ProductContract } from './ProductContract';

beforeAll(() => {
  jest.useFakeTimers({ now: new Date('2026-03-10T12:00:00') });
});
afterAll(() => {
  jest.useRealTimers();
});

test.each([
  ['P18M', 18],
  ['P2Y', 24],
  ['P1Y6M', 18],
  ['P30D', 0],
  ['', 0],
])('a duration of "%s" is %d months', (duration, months) => {
  expect(new ProductContract({ duration }).monthsInContract).toBe(months);
});

test.each([
  ['2026-06-07', 'FIXED', 'withinRenewalWindow'],
  ['2026-06-08', 'FIXED', 'inContract'],
  ['2026-01-01', 'FIXED', 'withinRenewalWindow'],
  ['2030-01-01', 'ROLLING', 'onRollingContract'],
] as const)('a contract until %s of the type %s has the status %s', (endDate, type, status) => {
  expect(new ProductContract({ endDate, type }).contractStatus).toBe(status);
});

test.each([
  ['2026-08-31T00:00:00Z', '28 February 2026', '31 August 2026'],
  // In the UK, it is already the next day.
  ['2026-06-30T23:59:59Z', '30 December 2025', '30 June 2026'],
  ['2026-07-14T23:00:00Z', '14 January 2026', '14 July 2026'],
])('a contract of six months that ends on %s starts on %s', (endDate, start, end) => {
  const contract = new ProductContract({ endDate, duration: 'P6M' });
  expect([contract.contractStartDate, contract.contractEndDate]).toEqual([start, end]);
});

test.each([
  ['2026-09-10T12:00:00Z', 'P1Y', 49],
  ['2025-01-01T00:00:00Z', 'P1Y', 100],
  ['2028-01-01T00:00:00Z', 'P1Y', 0],
  ['2026-04-01T00:00:00Z', 'P0M', 0],
  ['2026-03-01T00:00:00Z', 'P0M', 100],
])('a contract that ends on %s after %s is %d%% complete', (endDate, duration, percent) => {
  expect(new ProductContract({ endDate, duration }).percentCompleted).toBe(percent);
});

test('a contract without an end date has no start date either', () => {
  const contract = new ProductContract({ duration: 'P12M' });
  expect([contract.contractStartDate, contract.contractEndDate]).toEqual([undefined, undefined]);
});
