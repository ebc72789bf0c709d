import type { MobileDevicePrimaryStatus, MobilePrimaryStatus } from 'core/gateway/schema';
import { countDaysUntil } from './calendarDay';
import { createHandsets } from './Handset';
import { Plan } from './Plan';
import { Plans } from './Plans';
import { selectMobile, selectStashBank } from './selectMobile';

const plan = (id: string, primary: MobilePrimaryStatus, baseAllowance = '10GB') => ({
  id,
  status: { primary },
  dataPlans: [{ baseAllowance, totalAllowance: null, status: null }],
});
const ids = (plans: Plan[]) => plans.map(({ id }) => id).join('');

const plans = new Plans([
  plan('a', 'IS_ACTIVE'),
  null,
  plan('b', 'IS_PREACTIVE'),
  plan('c', 'IS_ACTIVE', 'Unlimited'),
  plan('d', 'IS_PREACTIVE'),
  plan('e', 'IS_PENDING_CANCEL'),
  plan('f', 'IS_ACTIVE'),
]);

test('preactive SIMs come first, and both groups keep their order', () => {
  expect(ids(plans.orderPreactiveFirst)).toBe('bdacef');
  expect(plans.orderPreactiveFirst.map(({ index }) => index)).toEqual([1, 3, 0, 2, 4, 5]);
});

test('active limited plans and plans selected by id keep the order of the list', () => {
  expect(ids(plans.activeLimitedPlans)).toBe('af');
  expect(ids(plans.getPlansById(['f', 'x', 'a']))).toBe('af');
});

test('a plan without a data plan or usage has 0GB left of 0GB', () => {
  const { totalAllowance, remainingAllowance, percentageRemaining } = new Plan({});
  expect([totalAllowance, remainingAllowance, percentageRemaining]).toEqual(['0GB', '0GB', 0]);
});

test('a handset’s index counts all devices, including ceased ones', () => {
  const device = (id: string | null, primary: MobileDevicePrimaryStatus) => ({
    id,
    status: { primary },
    characteristics: null,
  });
  const handsets = createHandsets(
    [
      device('old', 'IS_CEASED'),
      device('mine', 'IS_ACTIVE'),
      device(null, 'IS_ACTIVE'),
      device('coming', 'IS_PREACTIVE'),
    ],
    [{ portfolioProductId: 'mine', swapEligible: true }],
  );
  expect(handsets).toMatchObject([
    { id: 'mine', index: 1, swapEligible: true },
    { id: 'coming', index: 3, swapEligible: undefined },
  ]);
});

test('a partial response gives empty values, but undefined plans instead of an empty list', () => {
  const half = { mobile: { plans: null, devices: null, account: { stashpot: null } }, me: null };
  expect(selectMobile(half)).toMatchObject({
    plans: undefined,
    handsets: [],
    hasEnoughDataToRoll: false,
  });
  expect(selectStashBank(half).currentBalance).toBeUndefined();
  expect(selectMobile({ ...half, mobile: { ...half.mobile, plans: [] } }).plans?.size).toBe(0);
});

test.each([
  ['2026-03-31', 1],
  ['2026-03-31T00:00:00.000Z', 1],
  ['2026-03-30', 0],
  ['2026-03-29', -1],
  ['soon', undefined],
  [null, undefined],
])('at any time on 30 March, %s is %s days away', (day, days) => {
  expect(countDaysUntil(day, new Date(2026, 2, 30, 0, 1))).toBe(days);
  expect(countDaysUntil(day, new Date(2026, 2, 30, 23, 59))).toBe(days);
});
