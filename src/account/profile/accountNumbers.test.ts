import { Customer } from 'core/customer';
import type { BillingAccountType, CustomerPortfolio } from 'core/gateway/schema';
import { remoteValues } from 'platform/remoteConfig/memory';
import { listAccountNumbers } from './accountNumbers';

const list = (portfolio: CustomerPortfolio, types: BillingAccountType[]) =>
  listAccountNumbers(
    new Customer({
      portfolio,
      billingAccount: types.map((type) => ({ type, accountNumber: type })),
    }),
  ).map(({ accountDetailsText, accountNumber }) => `${accountDetailsText} ${accountNumber}`);

test.each<[CustomerPortfolio, BillingAccountType[], string[]]>([
  [{ tv: true, talk: true }, ['triplePlay'], ['TV, BB & Talk account number: triplePlay']],
  [{ tv: true }, ['triplePlay'], ['TV account number: triplePlay']],
  [{ talk: true }, ['triplePlay'], ['BB & Talk account number: triplePlay']],
  [{ broadband: true }, [], ['BB & Talk account number: ']],
  [{ mobile: true }, ['triplePlay', 'mobile'], ['Mobile account number: mobile']],
  [{ mobile: true }, [], []],
  [
    { zelt: true, broadband: true },
    ['triplePlay', 'zelt'],
    ['Streaming TV account number: zelt', 'BB & Talk account number: triplePlay'],
  ],
])('labels the accounts for %j with %j', (portfolio, types, lines) => {
  expect(list(portfolio, types)).toEqual(lines);
});

test('shows the smart home number only with the flag, the product and the account', () => {
  expect(list({ smartHome: true }, ['smartHome'])).toEqual([]);
  remoteValues.feature_flag_show_smart_home_account_number = true;
  expect(list({ smartHome: true }, ['smartHome'])).toEqual([
    'Smart Home account number: smartHome',
  ]);
  expect(list({ smartHome: false }, ['smartHome'])).toEqual([]);
  expect(list({ smartHome: true }, [])).toEqual([]);
});
