import type { Customer } from 'core/gateway/schema';
import { getFullName, getLocale, getPrimaryEmail } from './profile';

const livingIn = (countryCode?: string): Customer => ({
  customerDetails: {
    addresses: [
      { countryCode: 'FRA', usage: { primary: false } },
      { countryCode, usage: { primary: true } },
    ],
  },
});
const pounds = { currency: 'GBP' } as const;
const euros = { currency: 'EUR' } as const;

test.each<[string, Customer | undefined, string]>([
  ['an Irish address outweighs pounds', { ...livingIn('IRL'), billingAccount: [pounds] }, 'en-IE'],
  ['a British address outweighs euros', { ...livingIn('GBR'), billingAccount: [euros] }, 'en-GB'],
  [
    'euros mean Ireland if the address has no country',
    { ...livingIn(), billingAccount: [euros] },
    'en-IE',
  ],
  ['euros mean Ireland if there is no address', { billingAccount: [euros] }, 'en-IE'],
  ['only the first account counts', { billingAccount: [pounds, euros] }, 'en-GB'],
  ['British if nothing is known', undefined, 'en-GB'],
])('chooses the customer’s locale: %s', (_, me, locale) => {
  expect(getLocale({ me })).toBe(locale);
});

test('the full name leaves out a missing part', () => {
  expect(getFullName({ firstName: 'Niamh', lastName: '' })).toBe('Niamh');
  expect(getFullName({ firstName: null, lastName: 'Byrne' })).toBe('Byrne');
  expect(getFullName({ firstName: 'Niamh', lastName: 'Byrne' })).toBe('Niamh Byrne');
});

test('finds the email address that is marked as primary', () => {
  const emailAddresses = [
    { email: 'old@mail.example' },
    { email: 'new@mail.example', primary: true },
  ];
  expect(getPrimaryEmail({ me: { customerDetails: { emailAddresses } } })).toBe('new@mail.example');
});
