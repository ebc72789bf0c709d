import type {
  ActionsEnum,
  Address,
  BillingAccount,
  BillingAccountType,
  Customer,
  CustomerPortfolioProductTypeEnum,
  Identity,
  RagStatusType,
} from 'core/gateway/schema';
import type { Decisions } from '../experiments/decisions';
import type { RaisedHighlight } from '../highlights/kinds';
import type { Home } from '../homeWifi/home';
import type { Membership } from '../loyalty/membership';
import type { MobileAccount } from '../mobile/account';
import type { OpenOrder } from '../orders/openOrder';
import type { LocationContents } from '../personalisation/locationContents';
import type { Holding } from './products';

export type HelpRequest = {
  reference: string;
  subject: string;
  isOpen: boolean;
  /** The messages from both sides, oldest first. */
  updates: { from: 'customer' | 'team'; date: string; text: string }[];
};

type Description = {
  /** What developers can try out as this customer. Shown on the sign-in page. */
  about: string;
  name: { title: string; first: string; last: string };
  birthDate: string;
  /** From a range reserved for fiction, so that it belongs to nobody. */
  mobileNumber: string;
  address: Address;
  customerNumber: string;
  products: Holding[];
  /**
   * Links the sign-in to the customer records. Some customers have not linked their account yet.
   */
  partyId?: string;
  /** True if the profile does not include the party id, so that the app has to look it up. */
  hidesPartyId?: boolean;
  /** Missing if the loyalty programme has no record of them. */
  loyalty?: Membership;
  /** Only if the home Wi-Fi platform manages their hub. */
  home?: Home;
  /** Their SIMs, handsets and saved data. */
  mobile?: Partial<MobileAccount>;
  /** True if they have home insurance. */
  isInsured?: boolean;
  /** True if they can try the app's TV hub before its general release. */
  triesTvHub?: boolean;
  /** Their requests for help, newest first. */
  helpRequests?: HelpRequest[];
  /** Orders that have not arrived yet. Each also raises a highlight. */
  orders?: OpenOrder[];
  /** What Home tells them or asks them to do. */
  highlights?: RaisedHighlight[];
  /** The state of their services. Green if missing. */
  serviceStatus?: RagStatusType;
  /** Decisions of experiments that differ from the defaults. */
  experiments?: Decisions;
  /** Offers, stories and heroes that replace or extend the defaults of personalisation. */
  locationContents?: LocationContents;
  /** Returns the hero of the hub for TV over the internet. Without one, they get the carousel. */
  chooseTvHero?: (customer: { me: Customer }) => string | false;
  /** True if they can sign in but have never been a customer. */
  isGuest?: boolean;
  /** Permissions that the identity service denies. */
  refused?: string[];
  /** What they must do before they can use the app. */
  pendingActions?: ActionsEnum[];
};

/** The product types that are billed to each type of account. */
export const accounts: [BillingAccountType, CustomerPortfolioProductTypeEnum[]][] = [
  ['triplePlay', ['TV', 'BROADBAND', 'TALK']],
  ['zelt', ['ZELT']],
  ['mobile', ['MOBILE']],
  ['smartHome', ['SMART_HOME']],
  ['amp', ['AMP']],
];

/** Creates a sample customer from a description, and adds the rest of the operator's records. */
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
    mobile: { sims: [], handsets: [], stashpot: [], ...person.mobile },
    isInsured: person.isInsured ?? false,
    triesTvHub: person.triesTvHub ?? false,
    helpRequests: person.helpRequests ?? [],
    orders: person.orders ?? [],
    highlights: person.highlights ?? [],
    serviceStatus: person.serviceStatus ?? 'GREEN',
    experiments: person.experiments ?? {},
    locationContents: person.locationContents ?? {},
    chooseTvHero: person.chooseTvHero,
    trackingId: `tracking-${id}`,
    profileId: `profile-${id}`,
    airshipUserId: `contact-${id}`,
    refused: ['CAN_ACCESS_KOVA_OVERRIDE', ...(person.refused ?? [])],
    pendingActions: person.pendingActions ?? [],
    claimedRewards: new Set<string>(),
    settledHighlights: new Set<string>(),
    /** The products on the latest bill. It was issued earlier, so no order or cancellation changes it. */
    billed: structuredClone(products),
    me,
    identity,
  };
}

export type Persona = ReturnType<typeof persona>;
