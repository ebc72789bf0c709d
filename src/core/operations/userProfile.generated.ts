/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../gateway/schema';

import { useQuery, UseQueryOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
export type UserProfileQueryVariables = Exact<{ [key: string]: never; }>;


export type UserProfileQuery = { me: { userRoles: Array<string> | null, portfolio: { tv: boolean | null, broadband: boolean | null, talk: boolean | null, mobile: boolean | null, zelt: boolean | null, smartHome: boolean | null, products: Array<{ reference: string | null, status: Types.CustomerPortfolioStatusEnum | null, featuredCategory: Types.FeaturedProductCategory | null, device: { isPrimary: boolean | null } | null }> | null, smartHomeProducts: Array<{ reference: string | null, type: string | null, status: Types.CustomerPortfolioStatusEnum | null, name: string | null }> | null } | null, billingAccount: Array<{ type: Types.BillingAccountType | null, accountNumber: string | null, currency: Types.AccountCurrencyType | null, status: Types.InventoryResourceStatus | null, subStatus: Types.AccountRestrictionType | null }> | null, customerDetails: { title: string | null, firstName: string | null, lastName: string | null, birthDate: string | null, phoneNumbers: Array<{ number: string | null, use: string | null, primary: boolean | null, type: string | null }> | null, emailAddresses: Array<{ itemNumber: string | null, email: string | null, primary: boolean | null, confirmed: boolean | null, type: string | null, status: string | null }> | null, addresses: Array<{ houseName: string | null, houseNumber: string | null, street: string | null, town: string | null, locality: string | null, countryCode: string | null, postCode: string | null, usage: { primary: boolean | null, defaultDelivery: boolean | null, validated: boolean | null, type: string | null, effectiveFrom: string | null, effectiveTo: string | null } | null }> | null, customerType: { staff: boolean | null } | null } | null, personalDetails: { firstName: string | null, contact: { mobile: string | null, email: string | null } | null } | null } | null, identity: { roles: Array<string> | null, availableEmails: Array<{ email: string | null, type: Types.EmailType | null }> | null, permissions: Array<{ id: string, authorised: boolean | null }> | null } | null };

export type UserProfileBillingAccountFragment = { type: Types.BillingAccountType | null, accountNumber: string | null, currency: Types.AccountCurrencyType | null, status: Types.InventoryResourceStatus | null, subStatus: Types.AccountRestrictionType | null };


export const UserProfileBillingAccountFragmentDoc = `
    fragment userProfileBillingAccount on BillingAccount {
  type
  accountNumber
  currency
  status
  subStatus
}
    `;
export const UserProfileDocument = `
    query UserProfile {
  me {
    userRoles
    portfolio {
      products {
        reference
        status
        featuredCategory
        device {
          isPrimary
        }
      }
      smartHomeProducts: products(
        filter: {productType: SMART_HOME, status: [ACTIVE, PREACTIVE, PENDING_CANCEL, RESTRICTED]}
      ) {
        reference
        type
        status
        name
      }
      tv
      broadband
      talk
      mobile
      zelt
      smartHome
    }
    billingAccount {
      ...userProfileBillingAccount
    }
    customerDetails {
      title
      firstName
      lastName
      birthDate
      phoneNumbers {
        number
        use
        primary
        type
      }
      emailAddresses {
        itemNumber
        email
        primary
        confirmed
        type
        status
      }
      addresses {
        usage {
          primary
          defaultDelivery
          validated
          type
          effectiveFrom
          effectiveTo
        }
        houseName
        houseNumber
        street
        town
        locality
        countryCode
        postCode
      }
      customerType {
        staff
      }
    }
    personalDetails {
      firstName
      contact {
        mobile
        email
      }
    }
  }
  identity {
    availableEmails {
      email
      type
    }
    permissions(
      filter: ["CAN_ACCESS_KOVA", "CAN_ACCESS_KOVA_OVERRIDE", "CAN_ACCESS_KOVA_TV_SCREEN", "CAN_ACCESS_KOVA_BB_SCREEN", "CAN_ADD_REMOVE_RESTORE_ADD_ONS", "SIGN_CCA", "VIEW_BILL", "CAN_ROLL_STASHPOT"]
    ) {
      id
      authorised
    }
    roles
  }
}
    ${UserProfileBillingAccountFragmentDoc}`;

export const useUserProfileQuery = <
      TData = UserProfileQuery,
      TError = unknown
    >(
      variables?: UserProfileQueryVariables,
      options?: Omit<UseQueryOptions<UserProfileQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<UserProfileQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<UserProfileQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['UserProfile'] : ['UserProfile', variables],
    queryFn: useGatewayRequest<UserProfileQuery, UserProfileQueryVariables>(UserProfileDocument).bind(null, variables),
    ...options
  }
    )};

useUserProfileQuery.document = UserProfileDocument;

useUserProfileQuery.getKey = (variables?: UserProfileQueryVariables) => variables === undefined ? ['UserProfile'] : ['UserProfile', variables];
