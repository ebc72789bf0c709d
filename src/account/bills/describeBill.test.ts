import type { UserBillsQuery } from 'core/operations/userBills.generated';
import { type BilledProducts, nameBill, summariseBill } from './describeBill';
import { formatLatestBill, selectUserBills } from './selectUserBills';

const nothing = { hasTv: null, hasBroadband: null, hasTalk: null };

test.each<[BilledProducts | undefined, string]>([
  [undefined, ''],
  [{ hasTv: undefined, hasBroadband: true }, 'Your bill'],
  [{ hasTv: true, hasTalk: true }, 'Your TV, BB & Talk bill'],
  [{ hasTv: true, hasBroadband: true }, 'Your TV, BB & Talk bill'],
  [{ hasBroadband: true, hasTalk: true }, 'Your BB & Talk bill'],
  [{ hasBroadband: true, hasTalk: null }, 'Your Broadband bill'],
  [{ hasTalk: true }, 'Your Talk bill'],
  [{}, 'Your TV bill'],
])('with %j, the title is "%s"', (portfolio, title) => {
  const held = portfolio && { ...nothing, ...portfolio };
  expect(nameBill(held, 'triplePlay').title).toBe(title);
});

test('shows the latest bill in the currency of its account', () => {
  const bill = {
    fromDate: '2024-03-01T12:00:00Z',
    toDate: '2024-03-31T12:00:00Z',
    paymentDueDate: '2024-03-14T12:00:00Z',
    total: 12.5,
  };
  const response = {
    me: { billingAccount: [{ currency: 'EUR', bills: [bill, { ...bill, total: 99 }] }] },
  } as UserBillsQuery;

  expect(summariseBill(selectUserBills(response))).toEqual([
    '01 Mar 2024 - 31 Mar 2024',
    'Bill total: €12.50',
    'Payment due: 14 Mar 2024',
  ]);
});

test('shows a bill of zero, and leaves out a period without an end', () => {
  const bill = { fromDate: '2024-03-01', toDate: null, paymentDueDate: null, total: 0 };
  const latestBill = formatLatestBill([bill]);
  expect(summariseBill({ currency: 'GBP', latestBill })).toEqual(['Bill total: £0.00']);
});

test.each([
  ['EUR', 0, 'Bill total: €0.00'],
  ['GBP', -12, 'Bill total: -£12.00'],
] as const)('asks for no payment if there is nothing to pay: %s %d', (currency, total, text) => {
  const bill = { fromDate: '2024-03-01', toDate: null, paymentDueDate: '2024-03-14', total };
  expect(summariseBill({ currency, latestBill: formatLatestBill([bill]) })).toEqual([text]);
});

test('without an account, shows no figures but still offers to change the package', () => {
  const account = selectUserBills({ me: null });
  expect(summariseBill(account)).toEqual([]);
  expect(account).toMatchObject({
    hasBills: false,
    products: [{ type: 'NON_HARDWARE', catalogueProductId: 'zuviz3.tv.changeMyPackage' }],
  });
});
