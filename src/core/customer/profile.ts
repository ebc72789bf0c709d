import {
  AccountCurrencyType,
  type Address,
  type CustomerDetails,
  type Query,
} from 'core/gateway/schema';
import { EN_GB, EN_IE, type Locale } from 'helpers/locales';
import { isNotEmpty } from 'helpers/values';

/** Any response with data about the signed-in customer. */
type CustomerResponse = Pick<Query, 'me'> | null | undefined;

export const CustomerPrimaryLocation = { UK: 'UK', ROI: 'ROI' } as const;

export const getFullName = (
  details: Pick<CustomerDetails, 'firstName' | 'lastName'> | null | undefined,
): string => [details?.firstName, details?.lastName].filter(isNotEmpty).join(' ');

/** Returns the customer's preferred phone number or email address. */
export const findPrimary = <Contact extends { primary?: boolean | null }>(
  contacts: readonly Contact[] | null | undefined,
) => contacts?.find(({ primary }) => primary === true);

export const findPrimaryAddress = (addresses: CustomerDetails['addresses']) =>
  addresses?.find(({ usage }) => usage?.primary);

/**
 * Uses the currency only if the country is unknown. The currency can be wrong, because customers
 * who move to the other country keep their billing account.
 */
export const isInIreland = (
  address: Pick<Address, 'countryCode'> | undefined,
  currency: AccountCurrencyType | null | undefined,
): boolean =>
  address?.countryCode ? address.countryCode === 'IRL' : currency === AccountCurrencyType.Eur;

export const getPrimaryAddress = (data: CustomerResponse) =>
  findPrimaryAddress(data?.me?.customerDetails?.addresses);

export const getPrimaryEmail = (data: CustomerResponse) =>
  findPrimary(data?.me?.customerDetails?.emailAddresses)?.email;

export const getCurrency = (data: CustomerResponse) => data?.me?.billingAccount?.[0]?.currency;

export const getPrimaryCountry = (data: CustomerResponse) =>
  isInIreland(getPrimaryAddress(data), getCurrency(data))
    ? CustomerPrimaryLocation.ROI
    : CustomerPrimaryLocation.UK;

export const getLocale = (data: CustomerResponse): Locale =>
  getPrimaryCountry(data) === CustomerPrimaryLocation.ROI ? EN_IE : EN_GB;
