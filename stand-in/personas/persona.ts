import type {
  ActionsEnum,
  Address,
  BillingAccount,
  BillingAccountType,
  Customer,
  CustomerPortfolioProductTypeEnum,
  Identity,
} from 'core/gateway/schema';
import type { Home } from '../homeWifi/home';
import type { Membership } from '../loyalty/membership';
import { type MobileAccount, mobileAccount } from '../mobile/account';
import type { HelpRequest } from './helpRequests';
import type { Holding } from './products';

type Description = {
  /** Why one would sign in as them. */
  about: string;
  name: { title: string; first: string; last: string };
  birthDate: string;
  /** From the ranges kept free for fiction, so that it is nobody's. */
  mobileNumber: string;
  address: Address;
  customerNumber: string;
  products: Holding[];
  /** Ties the sign-in to the customer records; some customers have not linked theirs yet. */
  partyId?: string;
  /** The sign-in does not bring the party id; only a lookup does. */
  hidesPartyId?: boolean;
  /** Absent for those whom the loyalty programme does not know. */
  loyalty?: Membership;
  /** Only for those whose hub the home Wi-Fi platform manages. */
  home?: Home;
  /** Their SIMs, handsets and saved data. */
  mobile?: MobileAccount;
  /** Holds a home-insurance policy. */
  isInsured?: boolean;
  /** Is asked to try the TV hub of the app before everyone else has it. */
  triesTvHub?: boolean;
  /** What they have asked the operator to look into, newest first. */
  helpRequests?: HelpRequest[];
  /** Has a sign-in, but has never been a customer. */
  isGuest?: boolean;
  /** Permissions that the identity service refuses. */
  refused?: string[];
  /** What they must do before they may go on. */
  pendingActions?: ActionsEnum[];
};

/** What is billed to each kind of account. */
export const accounts: [BillingAccountType, CustomerPortfolioProductTypeEnum[]][] = [
  ['triplePlay', ['TV', 'BROADBAND', 'TALK']],
  ['zelt', ['ZELT']],
  ['mobile', ['MOBILE']],
  ['smartHome', ['SMART_HOME']],
  ['amp', ['AMP']],
];

/** A sample customer: everything that the operator knows and the description does not say. */
export function persona({ name, address, products, customerNumber, ...person }: Description) {
  const isIrish = address.countryCode === 'IRL';
  const id = name.first.toLowerCase();
  const fullName = `${name.first} ${name.last}`;
  const email = `${fullName.toLowerCase().replace(/[^a-z]+/g, '.')}@mail.example`;
  const holds = (...types: CustomerPortfolioProductTypeEnum[]) =>
    products.some(({ productType }) => types.includes(productType));

  const me: Customer = {
    userRoles: ['customer'],
    customerDetails: {
      title: name.title,
      firstName: name.first,
      lastName: name.last,
      birthDate: person.birthDate,
      phoneNumbers: [
        { number: person.mobileNumber, use: 'PERSONAL', primary: true, type: 'MOBILE' },
      ],
      emailAddresses: [
        { itemNumber: '1', email, primary: true, confirmed: true, type: 'HOME', status: 'VALID' },
      ],
      addresses: [
        {
          ...address,
          usage: { primary: true, defaultDelivery: true, validated: true, type: 'HOME' },
        },
      ],
      customerType: { staff: false },
    },
    personalDetails: { firstName: name.first, contact: { mobile: person.mobileNumber, email } },
    billingAccount: accounts
      .filter(([, types]) => holds(...types))
      .map(
        ([type], index): BillingAccount => ({
          type,
          accountNumber: `${customerNumber}${index + 1}`,
          currency: isIrish ? 'EUR' : 'GBP',
          status: 'ACTIVE',
          inventory: type === 'triplePlay' && holds('TV') ? { tv: { status: 'ACTIVE' } } : null,
        }),
      ),
    portfolio: {
      tv: holds('TV'),
      broadband: holds('BROADBAND'),
      talk: holds('TALK'),
      mobile: holds('MOBILE'),
      zelt: holds('ZELT'),
      smartHome: holds('SMART_HOME'),
      products,
    },
  };
  const identity: Identity = {
    availableEmails: [
      { email, type: 'ALIAS' },
      { email, type: 'CRM' },
    ],
    roles: [person.isGuest ? 'guest' : 'customer'],
  };

  return {
    id,
    about: person.about,
    fullName,
    locale: isIrish ? 'en-IE' : 'en-GB',
    partyId: person.partyId,
    hidesPartyId: person.hidesPartyId,
    loyalty: person.loyalty,
    home: person.home,
    mobile: person.mobile ?? mobileAccount(),
    isInsured: person.isInsured ?? false,
    triesTvHub: person.triesTvHub ?? false,
    helpRequests: person.helpRequests ?? [],
    trackingId: `tracking-${id}`,
    profileId: `profile-${id}`,
    airshipUserId: `contact-${id}`,
    refused: ['CAN_ACCESS_KOVA_OVERRIDE', ...(person.refused ?? [])],
    pendingActions: person.pendingActions ?? [],
    claimedRewards: new Set<string>(),
    settledHighlights: new Set<string>(),
    me,
    identity,
  };
}

export type Persona = ReturnType<typeof persona>;
