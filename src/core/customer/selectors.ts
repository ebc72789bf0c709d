import type { UserProductsQuery } from 'core/operations/userProducts.generated';
import type { UserProfileQuery } from 'core/operations/userProfile.generated';
import { ProductsCollection } from 'core/products/ProductsCollection';
import { isNotEmpty } from 'helpers/values';
import { BillingAccounts } from './BillingAccounts';
import { Customer } from './Customer';
import { Portfolio } from './Portfolio';
import {
  CustomerPrimaryLocation,
  findPrimary,
  getFullName,
  getPrimaryAddress,
  getPrimaryCountry,
} from './profile';

// These selectors are passed to queries as `select`.

export const selectCustomer = ({ me }: UserProfileQuery) => new Customer(me);

export const selectBillingAccountNumbers = ({ me }: UserProfileQuery) =>
  me?.billingAccount?.map(({ accountNumber }) => accountNumber);

export function selectUserProfile(data: UserProfileQuery) {
  const { me, identity } = data;
  const { customerDetails, portfolio, billingAccount: accounts } = me ?? {};
  const held = new Portfolio(portfolio);
  return {
    primaryPhoneNumber: findPrimary(customerDetails?.phoneNumbers),
    primaryEmailAddress: findPrimary(customerDetails?.emailAddresses),
    primaryAddress: getPrimaryAddress(data),
    fullName: getFullName(customerDetails),
    portfolio,
    accounts,
    hasZelt: held.zelt,
    hasBroadband: held.broadband,
    hasBroadbandOrTalk: held.hasBroadbandOrTalk === true,
    hasTv: held.tv,
    hasTalk: held.talk,
    hasMobile: held.mobile,
    // If the list of products is missing, this flag still tells that there are some.
    hasSmartHome: portfolio?.smartHomeProducts
      ? isNotEmpty(portfolio.smartHomeProducts)
      : portfolio?.smartHome === true,
    isRoiCustomer: getPrimaryCountry(data) === CustomerPrimaryLocation.ROI,
    triplePlayAccount: accounts?.find(({ type }) => type === 'triplePlay'),
    ...customerDetails,
    identity,
    me: { userRoles: me?.userRoles },
    isBasePackActive: held.products.isBasePackActive,
  };
}

export const selectUserProducts = ({ me }: UserProductsQuery) => ({
  portfolio: new Portfolio(me?.portfolio),
  accounts: new BillingAccounts(me?.billingAccount),
});

export const selectCorvPodSerialNumbers = ({ me }: UserProductsQuery) =>
  new ProductsCollection(me?.portfolio?.products).corvExtenders.map(
    ({ serialNumber }) => serialNumber,
  );
