import type { CustomerPortfolio } from 'core/gateway/schema';
import { BillingAccount, BillingAccounts } from './BillingAccounts';
import { Customer } from './Customer';
import { Portfolio } from './Portfolio';

test('takes a missing first name from the identity service', () => {
  const customer = new Customer({
    customerDetails: { firstName: '', lastName: 'Nair' },
    personalDetails: { firstName: 'Priya' },
  });
  expect(customer.fullName).toBe('Priya Nair');
});

test('contact details include only primary ones', () => {
  const { contactDetails } = new Customer({
    customerDetails: { phoneNumbers: [{ number: '1', primary: false }] },
    personalDetails: { contact: { email: 'priya@mail.example' } },
  });
  expect(contactDetails).toEqual({ email: 'priya@mail.example' });
});

test('the locale is a guess if there is neither an address nor an account', () => {
  const unknown = new Customer({});
  expect([unknown.isLocaleKnown, unknown.locale]).toEqual([false, 'en-GB']);
  const billed = new Customer({ billingAccount: [{ currency: 'EUR' }] });
  expect([billed.isLocaleKnown, billed.locale]).toEqual([true, 'en-IE']);
});

test('the sub-status of an account counts only while the account is restricted', () => {
  const none = { DEBT: false, LOST: false, SPEND_LIMIT: false };
  const restrictions = (status: 'ACTIVE' | 'RESTRICTED') =>
    new BillingAccount({ status, subStatus: 'DEBT' }).restrictions;
  expect(restrictions('RESTRICTED')).toEqual({ ...none, DEBT: true });
  expect(restrictions('ACTIVE')).toEqual(none);
});

test('TV is preactive while it awaits activation', () => {
  const isPreactive = (status?: string) =>
    new BillingAccounts([{ type: 'triplePlay', inventory: { tv: { status } } }]).triplePlay
      ?.inventory.tv.isPreactive;
  expect([isPreactive('AWAITING_ACTIVATION'), isPreactive()]).toEqual([true, false]);
});

test.each<[string, CustomerPortfolio, Partial<Portfolio>]>([
  ['nothing known', {}, { isMobileOnly: undefined, bbt: undefined, hasBroadbandOrTalk: undefined }],
  ['only mobile', { mobile: true, tv: false }, { isMobileOnly: true, hasNoProducts: false }],
  ['mobile and smart home', { mobile: true, smartHome: true }, { isMobileOnly: false }],
  ['no mobile', { mobile: false, tv: true }, { isMobileOnly: false }],
  ['broadband, talk unknown', { broadband: true }, { hasBroadbandOrTalk: true, bbt: undefined }],
  [
    'talk without broadband',
    { broadband: false, talk: true },
    { bbt: false, hasBroadbandOrTalk: true },
  ],
  ['broadband and TV', { broadband: true, tv: true }, { hasTriplePlay: true }],
  ['no products', { tv: false, mobile: false }, { hasNoProducts: true }],
])('a portfolio has the right flags for %s', (_, flags, expected) => {
  const portfolio = new Portfolio(flags);
  expect(portfolio).toMatchObject(expected);
});
