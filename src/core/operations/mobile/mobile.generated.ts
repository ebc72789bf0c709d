/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../gateway/schema';

import { useQuery, UseQueryOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
/**
 * Optional at both levels: the whole object can be left out, or isLatestBill can be undefined or
 * null. When it is left out, the latest argument on bills counts as not supplied and the server
 * decides what to return.
 */
export type MobileQueryVariables = Exact<{
  isLatestBill?: boolean | null | undefined;
}>;


/**
 * Combines two independent roots, mobile and me, and either can be null while the other has data.
 * Entries of plans, devices and handsets can be null; entries of billingAccount, bills and
 * predictedBills cannot. The types describe the expected response and check nothing at run time.
 */
export type MobileQuery = { mobile: { plans: Array<{ friendlyName: string | null, id: string | null, phoneNumber: string | null, status: { primary: Types.MobilePrimaryStatus | null } | null, sim: { type: Types.SimType | null, fulfilmentMethod: Types.ESimFulfilmentMethod | null, status: string | null } | null, availableSim: { type: Types.SimType | null, fulfilmentMethod: Types.ESimFulfilmentMethod | null, status: string | null } | null, dataPlans: Array<{ baseAllowance: string | null, totalAllowance: string | null, status: { primary: Types.MobilePrimaryStatus | null } | null }> | null, usage: { data: Array<{ percentageRemaining: number | null, percentageUsed: number | null, remaining: string | null }> | null } | null } | null> | null, devices: Array<{ id: string | null, status: { primary: Types.MobileDevicePrimaryStatus | null } | null, characteristics: { manufacturer: string | null, model: string | null } | null } | null> | null, account: { stashpot: { hasEnoughDataToRoll: boolean | null, currentBalance: string | null } | null } | null } | null, me: { billingAccount: Array<{ accountNumber: string | null, type: Types.BillingAccountType | null, currency: Types.AccountCurrencyType | null, status: Types.InventoryResourceStatus | null, subStatus: Types.AccountRestrictionType | null, predictedBills: Array<{ toDate: string | null, fromDate: string | null }> | null, bills: Array<{ paymentDueDate: string | null, fromDate: string | null, toDate: string | null, total: number | null }> | null, balance: { billedAmount: number | null, debtAmount: number | null } | null }> | null, mobile: { handsets: Array<{ portfolioProductId: string | null, swapEligible: boolean | null } | null> | null } | null } | null };

export type StashpotRollDataQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Has the same shape as the plans and account parts of MobileQuery, without devices and the me
 * root, so code that reads only those parts can work with either result.
 */
export type StashpotRollDataQuery = { mobile: { plans: Array<{ friendlyName: string | null, id: string | null, phoneNumber: string | null, status: { primary: Types.MobilePrimaryStatus | null } | null, sim: { type: Types.SimType | null, fulfilmentMethod: Types.ESimFulfilmentMethod | null, status: string | null } | null, availableSim: { type: Types.SimType | null, fulfilmentMethod: Types.ESimFulfilmentMethod | null, status: string | null } | null, dataPlans: Array<{ baseAllowance: string | null, totalAllowance: string | null, status: { primary: Types.MobilePrimaryStatus | null } | null }> | null, usage: { data: Array<{ percentageRemaining: number | null, percentageUsed: number | null, remaining: string | null }> | null } | null } | null> | null, account: { stashpot: { hasEnoughDataToRoll: boolean | null, currentBalance: string | null } | null } | null } | null };

/**
 * Holds three separate status values: the plan's own, one on each data plan, and a plain string on
 * sim and availableSim. The first two are objects with a primary enum, so they cannot be compared
 * directly with the SIM strings. Allowances and remaining usage are strings, while the usage
 * percentages are numbers.
 */
export type PlanFragment = { friendlyName: string | null, id: string | null, phoneNumber: string | null, status: { primary: Types.MobilePrimaryStatus | null } | null, sim: { type: Types.SimType | null, fulfilmentMethod: Types.ESimFulfilmentMethod | null, status: string | null } | null, availableSim: { type: Types.SimType | null, fulfilmentMethod: Types.ESimFulfilmentMethod | null, status: string | null } | null, dataPlans: Array<{ baseAllowance: string | null, totalAllowance: string | null, status: { primary: Types.MobilePrimaryStatus | null } | null }> | null, usage: { data: Array<{ percentageRemaining: number | null, percentageUsed: number | null, remaining: string | null }> | null } | null };

/**
 * Its primary status uses MobileDevicePrimaryStatus, a different enum from the MobilePrimaryStatus
 * found on plans.
 */
export type DevicesFragment = { id: string | null, status: { primary: Types.MobileDevicePrimaryStatus | null } | null, characteristics: { manufacturer: string | null, model: string | null } | null };

/**
 * currentBalance is a string requested without a unit argument, so it should not be treated as a
 * number.
 */
export type MobileStashpotFragment = { hasEnoughDataToRoll: boolean | null, currentBalance: string | null };

export type BillsFragment = { paymentDueDate: string | null, fromDate: string | null, toDate: string | null, total: number | null };

export type HandsetsFragment = { portfolioProductId: string | null, swapEligible: boolean | null };


/**
 * Shared by the Mobile and StashpotRollData documents. A field added or removed here changes both
 * requests, and PlanFragment and both result types have to change with it.
 */
export const PlanFragmentDoc = `
    fragment plan on MobilePlan {
  status {
    primary
  }
  friendlyName
  sim {
    type
    fulfilmentMethod
    status
  }
  availableSim {
    type
    fulfilmentMethod
    status
  }
  id
  phoneNumber
  dataPlans {
    status {
      primary
    }
    baseAllowance
    totalAllowance
  }
  usage {
    data {
      percentageRemaining
      percentageUsed
      remaining
    }
  }
}
    `;
export const DevicesFragmentDoc = `
    fragment devices on MobileDevice {
  id
  status {
    primary
  }
  characteristics {
    manufacturer
    model
  }
}
    `;
/**
 * Also used by both documents in this module, so the stashpot fields stay the same in the two
 * responses.
 */
export const MobileStashpotFragmentDoc = `
    fragment mobileStashpot on MobileStashpot {
  hasEnoughDataToRoll
  currentBalance
}
    `;
export const BillsFragmentDoc = `
    fragment bills on BillDescription {
  paymentDueDate
  fromDate
  toDate
  total
}
    `;
export const HandsetsFragmentDoc = `
    fragment handsets on CustomerHandset {
  portfolioProductId
  swapEligible
}
    `;
/**
 * Devices are limited to the four listed statuses, so one in any other state is absent from the
 * result; plans have no such filter. Each of the five fragments spread in the query is appended
 * exactly once at the end, because GraphQL rejects a document with a missing, duplicate or unused
 * fragment definition.
 */
export const MobileDocument = `
    query Mobile($isLatestBill: Boolean) {
  mobile {
    plans {
      ...plan
    }
    devices(status: [IS_ACTIVE, IS_PREACTIVE, IS_CEASED, IS_PENDING_CANCEL]) {
      ...devices
    }
    account {
      stashpot {
        ...mobileStashpot
      }
    }
  }
  me {
    billingAccount(type: mobile) {
      accountNumber
      type
      currency
      status
      subStatus
      predictedBills(nextBill: true) {
        toDate
        fromDate
      }
      bills(latest: $isLatestBill) {
        ...bills
      }
      balance {
        billedAmount
        debtAmount
      }
    }
    mobile {
      handsets {
        ...handsets
      }
    }
  }
}
    ${PlanFragmentDoc}
${DevicesFragmentDoc}
${MobileStashpotFragmentDoc}
${BillsFragmentDoc}
${HandsetsFragmentDoc}`;

/**
 * variables is optional because isLatestBill is nullable in the operation. TError defaults to
 * unknown, so callers must narrow an error before reading it or supply their own type.
 */
export const useMobileQuery = <
      TData = MobileQuery,
      TError = unknown
    >(
      variables?: MobileQueryVariables,
      options?: Omit<UseQueryOptions<MobileQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<MobileQuery, TError, TData>['queryKey'] }
    ) => {
    
    // The flag is part of the key, so { isLatestBill: true }, { isLatestBill: false } and no
    // variables give three distinct keys, and bills fetched with one setting are not mistaken for
    // those fetched with another.
    return useQuery<MobileQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['Mobile'] : ['Mobile', variables],
    queryFn: useGatewayRequest<MobileQuery, MobileQueryVariables>(MobileDocument).bind(null, variables),
    ...options
  }
    )};

useMobileQuery.document = MobileDocument;

// For example, getKey() returns ['Mobile'] and getKey({ isLatestBill: true }) returns ['Mobile', {
// isLatestBill: true }]. The operation name comes first in both, so the short key is a prefix of
// the longer one.
useMobileQuery.getKey = (variables?: MobileQueryVariables) => variables === undefined ? ['Mobile'] : ['Mobile', variables];

/**
 * Appends just the two fragments it spreads. Adding the device, bill or handset fragments without
 * using them would make the document invalid.
 */
export const StashpotRollDataDocument = `
    query StashpotRollData {
  mobile {
    plans {
      ...plan
    }
    account {
      stashpot {
        ...mobileStashpot
      }
    }
  }
}
    ${PlanFragmentDoc}
${MobileStashpotFragmentDoc}`;

export const useStashpotRollDataQuery = <
      TData = StashpotRollDataQuery,
      TError = unknown
    >(
      variables?: StashpotRollDataQueryVariables,
      options?: Omit<UseQueryOptions<StashpotRollDataQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<StashpotRollDataQuery, TError, TData>['queryKey'] }
    ) => {
    
    // Uses its own key root, so its result is held apart from the Mobile query even though the
    // plan and stashpot fields overlap. Refreshing one key does not cover the other.
    return useQuery<StashpotRollDataQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['StashpotRollData'] : ['StashpotRollData', variables],
    queryFn: useGatewayRequest<StashpotRollDataQuery, StashpotRollDataQueryVariables>(StashpotRollDataDocument).bind(null, variables),
    ...options
  }
    )};

useStashpotRollDataQuery.document = StashpotRollDataDocument;

// Code that changes the stashpot and wants fresh figures needs this key as well as the one from
// useMobileQuery.getKey.
useStashpotRollDataQuery.getKey = (variables?: StashpotRollDataQueryVariables) => variables === undefined ? ['StashpotRollData'] : ['StashpotRollData', variables];
