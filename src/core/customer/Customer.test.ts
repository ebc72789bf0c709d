import type { CustomerPortfolio } from 'core/gateway/schema';
import { BillingAccount, BillingAccounts } from './BillingAccounts';
import { Customer } from './Customer';
import { Portfolio } from './Portfolio';

test('the identity service knows the first name of those without customer details', () => {
  const customer = new Customer({
    customerDetails: { firstName: '', lastName: 'Nair' },
    personalDetails: { firstName: 'Priya' },
  });
  expect(customer.fullName).toBe('Priya Nair');
});

test('contact details are the primary ones only', () => {
  const { contactDetails } = new Customer({
    customerDetails: { phoneNumbers: [{ number: '1', primary: false }] },
    personalDetails: { contact: { email: 'priya@mail.example' } },
  });
  expect(contactDetails).toEqual({ email: 'priya@mail.example' });
});

test('without address and account the locale is a guess', () => {
  const unknown = new Customer({});
  expect([unknown.isLocaleKnown, unknown.locale]).toEqual([false, 'en-GB']);
  const billed = new Customer({ billingAccount: [{ currency: 'EUR' }] });
  expect([billed.isLocaleKnown, billed.locale]).toEqual([true, 'en-IE']);
});

test('an account has the restriction of its sub-status only while it is restricted', () => {
  const none = { DEBT: false, LOST: false, SPEND_LIMIT: false };
  const restrictions = (status: 'ACTIVE' | 'RESTRICTED') =>
    new BillingAccount({ status, subStatus: 'DEBT' }).restrictions;
  expect(restrictions('RESTRICTED')).toEqual({ ...none, DEBT: true });
  expect(restrictions('ACTIVE')).toEqual(none);
});

test('television waits for its activation', () => {
  const isPreactive = (status?: string) =>
    new BillingAccounts([{ type: 'triplePlay', inventory: { tv: { status } } }]).triplePlay
      ?.inventory.tv.isPreactive;
  expect([isPreactive('AWAITING_ACTIVATION'), isPreactive()]).toEqual([true, false]);
});

test.each<[string, CustomerPortfolio, Partial<Portfolio>]>([
  ['not yet known', {}, { isMobileOnly: undefined, bbt: undefined, hasBroadbandOrTalk: undefined }],
  ['only mobile', { mobile: true, tv: false }, { isMobileOnly: true, hasNoProducts: false }],
  ['mobile and smart home', { mobile: true, smartHome: true }, { isMobileOnly: false }],
  ['no mobile', { mobile: false, tv: true }, { isMobileOnly: false }],
  ['broadband, talk unknown', { broadband: true }, { hasBroadbandOrTalk: true, bbt: undefined }],
  [
    'talk without broadband',
    { broadband: false, talk: true },
    { bbt: false, hasBroadbandOrTalk: true },
  ],
  ['broadband and television', { broadband: true, tv: true }, { hasTriplePlay: true }],
  ['nothing', { tv: false, mobile: false }, { hasNoProducts: true }],
])('portfolio: %s', (_, flags, expected) => {
  const portfolio = new Portfolio(flags);
  expect(portfolio).toMatchObject(expected);
});
