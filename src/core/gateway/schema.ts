export type Maybe<T> = T | null;
export type InputMaybe<T> = Maybe<T>;
/** All built-in and custom scalars, mapped to their actual values */
export type Scalars = {
  ID: { input: string; output: string; }
  String: { input: string; output: string; }
  Boolean: { input: boolean; output: boolean; }
  Int: { input: number; output: number; }
  Float: { input: number; output: number; }
};

/** The operator's gateway, as far as the app uses it. */
export type Query = {
  __typename?: 'Query';
  me?: Maybe<Customer>;
  identity?: Maybe<Identity>;
};

export type Mutation = {
  __typename?: 'Mutation';
  identity?: Maybe<IdentityMutations>;
  sales?: Maybe<SalesMutations>;
};

export type Customer = {
  __typename?: 'Customer';
  userRoles?: Maybe<Array<Scalars['String']['output']>>;
  customerDetails?: Maybe<CustomerDetails>;
  /** What the identity service knows; customers without a contract have only this. */
  personalDetails?: Maybe<PersonalDetails>;
  billingAccount?: Maybe<Array<BillingAccount>>;
  portfolio?: Maybe<CustomerPortfolio>;
};


export type CustomerBillingAccountArgs = {
  type?: InputMaybe<BillingAccountType>;
};

export type CustomerDetails = {
  __typename?: 'CustomerDetails';
  title?: Maybe<Scalars['String']['output']>;
  firstName?: Maybe<Scalars['String']['output']>;
  lastName?: Maybe<Scalars['String']['output']>;
  birthDate?: Maybe<Scalars['String']['output']>;
  phoneNumbers?: Maybe<Array<PhoneNumber>>;
  emailAddresses?: Maybe<Array<EmailAddress>>;
  addresses?: Maybe<Array<Address>>;
  customerType?: Maybe<CustomerType>;
};

export type CustomerType = {
  __typename?: 'CustomerType';
  /** Works for the operator. */
  staff?: Maybe<Scalars['Boolean']['output']>;
};

export type PhoneNumber = {
  __typename?: 'PhoneNumber';
  number?: Maybe<Scalars['String']['output']>;
  use?: Maybe<Scalars['String']['output']>;
  primary?: Maybe<Scalars['Boolean']['output']>;
  type?: Maybe<Scalars['String']['output']>;
};

export type EmailAddress = {
  __typename?: 'EmailAddress';
  itemNumber?: Maybe<Scalars['String']['output']>;
  email?: Maybe<Scalars['String']['output']>;
  primary?: Maybe<Scalars['Boolean']['output']>;
  confirmed?: Maybe<Scalars['Boolean']['output']>;
  type?: Maybe<Scalars['String']['output']>;
  status?: Maybe<Scalars['String']['output']>;
};

export type Address = {
  __typename?: 'Address';
  usage?: Maybe<AddressUsage>;
  houseName?: Maybe<Scalars['String']['output']>;
  houseNumber?: Maybe<Scalars['String']['output']>;
  street?: Maybe<Scalars['String']['output']>;
  town?: Maybe<Scalars['String']['output']>;
  locality?: Maybe<Scalars['String']['output']>;
  /** Three letters: GBR, IRL. */
  countryCode?: Maybe<Scalars['String']['output']>;
  postCode?: Maybe<Scalars['String']['output']>;
};

export type AddressUsage = {
  __typename?: 'AddressUsage';
  primary?: Maybe<Scalars['Boolean']['output']>;
  defaultDelivery?: Maybe<Scalars['Boolean']['output']>;
  validated?: Maybe<Scalars['Boolean']['output']>;
  type?: Maybe<Scalars['String']['output']>;
  effectiveFrom?: Maybe<Scalars['String']['output']>;
  effectiveTo?: Maybe<Scalars['String']['output']>;
};

export type PersonalDetails = {
  __typename?: 'PersonalDetails';
  firstName?: Maybe<Scalars['String']['output']>;
  contact?: Maybe<PersonalContact>;
};

export type PersonalContact = {
  __typename?: 'PersonalContact';
  mobile?: Maybe<Scalars['String']['output']>;
  email?: Maybe<Scalars['String']['output']>;
};

export type BillingAccount = {
  __typename?: 'BillingAccount';
  type?: Maybe<BillingAccountType>;
  accountNumber?: Maybe<Scalars['String']['output']>;
  currency?: Maybe<AccountCurrencyType>;
  status?: Maybe<InventoryResourceStatus>;
  /** Why the account is restricted. */
  subStatus?: Maybe<AccountRestrictionType>;
  inventory?: Maybe<Inventory>;
};

export type Inventory = {
  __typename?: 'Inventory';
  tv?: Maybe<InventoryDtvService>;
};

export type InventoryDtvService = {
  __typename?: 'InventoryDtvService';
  status?: Maybe<Scalars['String']['output']>;
};

export type CustomerPortfolio = {
  __typename?: 'CustomerPortfolio';
  tv?: Maybe<Scalars['Boolean']['output']>;
  broadband?: Maybe<Scalars['Boolean']['output']>;
  talk?: Maybe<Scalars['Boolean']['output']>;
  mobile?: Maybe<Scalars['Boolean']['output']>;
  /** Television over the internet. */
  zelt?: Maybe<Scalars['Boolean']['output']>;
  smartHome?: Maybe<Scalars['Boolean']['output']>;
  products?: Maybe<Array<CustomerPortfolioProduct>>;
};


export type CustomerPortfolioProductsArgs = {
  filter?: InputMaybe<CustomerPortfolioProductFilter>;
  behaviours?: InputMaybe<Array<CustomerPortfolioProductBehaviour>>;
};

export type CustomerPortfolioProductFilter = {
  productType?: InputMaybe<Array<InputMaybe<CustomerPortfolioProductTypeEnum>>>;
  featuredCategory?: InputMaybe<Array<FeaturedProductCategory>>;
  status?: InputMaybe<Array<CustomerPortfolioStatusEnum>>;
  isEarlyLife?: InputMaybe<Scalars['Boolean']['input']>;
};

export type CustomerPortfolioProduct = {
  __typename?: 'CustomerPortfolioProduct';
  /** The product code. */
  reference?: Maybe<Scalars['String']['output']>;
  /** Tells the pieces of one product apart, such as the first box and the others. */
  suid?: Maybe<Scalars['String']['output']>;
  serialNumber?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  billName?: Maybe<Scalars['String']['output']>;
  type?: Maybe<Scalars['String']['output']>;
  category?: Maybe<Scalars['String']['output']>;
  featuredCategory?: Maybe<FeaturedProductCategory>;
  groups?: Maybe<Array<Scalars['String']['output']>>;
  status?: Maybe<CustomerPortfolioStatusEnum>;
  subStatus?: Maybe<CustomerPortfolioProductSubStatus>;
  /** Installed or activated in the last weeks. */
  isEarlyLife?: Maybe<Scalars['Boolean']['output']>;
  contract?: Maybe<ProductContract>;
  creditAgreement?: Maybe<ProductCreditAgreement>;
  device?: Maybe<ProductDevice>;
  connectionTechnology?: Maybe<Scalars['String']['output']>;
  lineSpeeds?: Maybe<LineSpeeds>;
  offerTimeline?: Maybe<Array<ProductOffer>>;
  subcopies?: Maybe<Array<ProductSubcopy>>;
  viewingEndDate?: Maybe<Scalars['String']['output']>;
  thirdPartyActivationStatus?: Maybe<ThirdPartyActivationStatus>;
};


export type CustomerPortfolioProductOfferTimelineArgs = {
  filter?: InputMaybe<OfferTimelineFilter>;
};

export type ProductContract = {
  __typename?: 'ProductContract';
  endDate?: Maybe<Scalars['String']['output']>;
  /** ISO 8601, such as P18M. */
  duration?: Maybe<Scalars['String']['output']>;
  remainingDuration?: Maybe<Scalars['String']['output']>;
  type?: Maybe<ProductContractType>;
};

export type ProductCreditAgreement = {
  __typename?: 'ProductCreditAgreement';
  finalRepaymentDate?: Maybe<Scalars['String']['output']>;
};

export type ProductDevice = {
  __typename?: 'ProductDevice';
  colour?: Maybe<DeviceColour>;
  isPrimary?: Maybe<Scalars['Boolean']['output']>;
};

export type DeviceColour = {
  __typename?: 'DeviceColour';
  displayValue?: Maybe<Scalars['String']['output']>;
  value?: Maybe<Scalars['String']['output']>;
};

/** In kilobits per second. */
export type LineSpeeds = {
  __typename?: 'LineSpeeds';
  normallyAvailableUploadSpeedLower?: Maybe<Scalars['Int']['output']>;
  normallyAvailableUploadSpeedUpper?: Maybe<Scalars['Int']['output']>;
  normallyAvailableDownloadSpeedLower?: Maybe<Scalars['Int']['output']>;
  normallyAvailableDownloadSpeedUpper?: Maybe<Scalars['Int']['output']>;
  minimumGuaranteedDownloadSpeed?: Maybe<Scalars['Int']['output']>;
};

export type OfferTimelineFilter = {
  excludeExpired?: InputMaybe<Scalars['Boolean']['input']>;
  excludePerpetual?: InputMaybe<Scalars['Boolean']['input']>;
};

export type ProductOffer = {
  __typename?: 'ProductOffer';
  amount?: Maybe<Scalars['Float']['output']>;
  startDate?: Maybe<Scalars['String']['output']>;
  endDate?: Maybe<Scalars['String']['output']>;
};

export type ProductSubcopy = {
  __typename?: 'ProductSubcopy';
  text?: Maybe<Scalars['String']['output']>;
};

export type Identity = {
  __typename?: 'Identity';
  availableEmails?: Maybe<Array<AvailableEmail>>;
  permissions?: Maybe<Array<IdentityPermission>>;
  roles?: Maybe<Array<Scalars['String']['output']>>;
};


export type IdentityPermissionsArgs = {
  filter?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type AvailableEmail = {
  __typename?: 'AvailableEmail';
  email?: Maybe<Scalars['String']['output']>;
  type?: Maybe<EmailType>;
};

export type IdentityPermission = {
  __typename?: 'IdentityPermission';
  id: Scalars['String']['output'];
  authorised?: Maybe<Scalars['Boolean']['output']>;
};

export type IdentityMutations = {
  __typename?: 'IdentityMutations';
  /** Asks what the customer must still do before they may use everything. */
  primeAuthorization?: Maybe<PrimeAuthorization>;
};

export type PrimeAuthorization = {
  __typename?: 'PrimeAuthorization';
  actions?: Maybe<Array<IdentityAction>>;
};

export type IdentityAction = {
  __typename?: 'IdentityAction';
  name?: Maybe<ActionsEnum>;
};

export type SalesMutations = {
  __typename?: 'SalesMutations';
  journeyManagement?: Maybe<JourneyManagement>;
};

export type JourneyManagement = {
  __typename?: 'JourneyManagement';
  start?: Maybe<SalesJourney>;
};


export type JourneyManagementStartArgs = {
  decisionId?: InputMaybe<Scalars['String']['input']>;
  intent?: InputMaybe<Scalars['String']['input']>;
  recommendationId?: InputMaybe<Scalars['String']['input']>;
  shortCode?: InputMaybe<Scalars['String']['input']>;
};

export type SalesJourney = {
  __typename?: 'SalesJourney';
  sessionId?: Maybe<Scalars['String']['output']>;
  intent?: Maybe<JourneyIntent>;
};

export type JourneyIntent = {
  __typename?: 'JourneyIntent';
  locale?: Maybe<Scalars['String']['output']>;
};

export const AccountCurrencyType = {
  Eur: 'EUR',
  Gbp: 'GBP'
} as const;

export type AccountCurrencyType = typeof AccountCurrencyType[keyof typeof AccountCurrencyType];
export const AccountRestrictionType = {
  Debt: 'DEBT',
  Lost: 'LOST',
  SpendLimit: 'SPEND_LIMIT'
} as const;

export type AccountRestrictionType = typeof AccountRestrictionType[keyof typeof AccountRestrictionType];
export const ActionsEnum = {
  AddEmailAddress: 'ADD_EMAIL_ADDRESS',
  ConfirmIdProfileAlias: 'CONFIRM_ID_PROFILE_ALIAS',
  LegacyVerifyEmail: 'LEGACY_VERIFY_EMAIL',
  UpdateEmail: 'UPDATE_EMAIL',
  UpdateIdProfileAlias: 'UPDATE_ID_PROFILE_ALIAS',
  ValidateAccountOwnership: 'VALIDATE_ACCOUNT_OWNERSHIP',
  VerifyEmail: 'VERIFY_EMAIL',
  YahooEmailSuspended: 'YAHOO_EMAIL_SUSPENDED'
} as const;

export type ActionsEnum = typeof ActionsEnum[keyof typeof ActionsEnum];
export const BillingAccountType = {
  Amp: 'amp',
  Mobile: 'mobile',
  SmartHome: 'smartHome',
  TriplePlay: 'triplePlay',
  Zelt: 'zelt'
} as const;

export type BillingAccountType = typeof BillingAccountType[keyof typeof BillingAccountType];
export const CustomerPortfolioProductBehaviour = {
  /** One entry for all the small boxes of a home. */
  RollupMiniboxes: 'ROLLUP_MINIBOXES'
} as const;

export type CustomerPortfolioProductBehaviour = typeof CustomerPortfolioProductBehaviour[keyof typeof CustomerPortfolioProductBehaviour];
export const CustomerPortfolioProductSubStatus = {
  AwaitingReturn: 'AWAITING_RETURN'
} as const;

export type CustomerPortfolioProductSubStatus = typeof CustomerPortfolioProductSubStatus[keyof typeof CustomerPortfolioProductSubStatus];
export const CustomerPortfolioProductTypeEnum = {
  /** Subscriptions to partners' apps. */
  Amp: 'AMP',
  Broadband: 'BROADBAND',
  Mobile: 'MOBILE',
  SmartHome: 'SMART_HOME',
  Talk: 'TALK',
  Tv: 'TV',
  Zelt: 'ZELT'
} as const;

export type CustomerPortfolioProductTypeEnum = typeof CustomerPortfolioProductTypeEnum[keyof typeof CustomerPortfolioProductTypeEnum];
export const CustomerPortfolioStatusEnum = {
  Active: 'ACTIVE',
  Ceased: 'CEASED',
  PendingCancel: 'PENDING_CANCEL',
  Preactive: 'PREACTIVE',
  PreactiveCancelled: 'PREACTIVE_CANCELLED',
  Restricted: 'RESTRICTED'
} as const;

export type CustomerPortfolioStatusEnum = typeof CustomerPortfolioStatusEnum[keyof typeof CustomerPortfolioStatusEnum];
export const EmailType = {
  Alias: 'ALIAS',
  Crm: 'CRM',
  Yahoo: 'YAHOO'
} as const;

export type EmailType = typeof EmailType[keyof typeof EmailType];
export const FeaturedProductCategory = {
  Broadband: 'BROADBAND',
  Lumira: 'LUMIRA',
  Mobile: 'MOBILE',
  Orvobrio: 'ORVOBRIO',
  Talk: 'TALK',
  Tallis: 'TALLIS'
} as const;

export type FeaturedProductCategory = typeof FeaturedProductCategory[keyof typeof FeaturedProductCategory];
export const InventoryResourceStatus = {
  Active: 'ACTIVE',
  Ceased: 'CEASED',
  Preactive: 'PREACTIVE',
  PreactiveCancelled: 'PREACTIVE_CANCELLED',
  Restricted: 'RESTRICTED'
} as const;

export type InventoryResourceStatus = typeof InventoryResourceStatus[keyof typeof InventoryResourceStatus];
export const ProductContractType = {
  Fixed: 'FIXED',
  Rolling: 'ROLLING'
} as const;

export type ProductContractType = typeof ProductContractType[keyof typeof ProductContractType];
export const ProductPortfolioTypeEnum = {
  Broadband: 'BROADBAND',
  Mobile: 'MOBILE',
  Talk: 'TALK',
  Tv: 'TV'
} as const;

export type ProductPortfolioTypeEnum = typeof ProductPortfolioTypeEnum[keyof typeof ProductPortfolioTypeEnum];
/** Whose experiments are asked for. */
export const Project = {
  AgentOrvoAssistant: 'AGENT_ORVO_ASSISTANT',
  AgentOrvoAssistantUserId: 'AGENT_ORVO_ASSISTANT_USER_ID',
  Billing: 'BILLING',
  Broadband: 'BROADBAND',
  Checkout: 'CHECKOUT',
  DiscoveryDeals: 'DISCOVERY_DEALS',
  HelpSearch: 'HELP_SEARCH',
  HomeMove: 'HOME_MOVE',
  Mobile: 'MOBILE',
  MyAccountProductSettingsHeader: 'MY_ACCOUNT_PRODUCT_SETTINGS_HEADER',
  VeDezoZaz: 'MY_ORVO_APP',
  OrvoProtect: 'ORVO_PROTECT',
  PackageManagement: 'PACKAGE_MANAGEMENT',
  Sandbox: 'SANDBOX',
  ServiceAssuranceAndOrderTracking: 'SERVICE_ASSURANCE_AND_ORDER_TRACKING',
  Tv: 'TV'
} as const;

export type Project = typeof Project[keyof typeof Project];
export const ThirdPartyActivationStatus = {
  Activated: 'ACTIVATED',
  AwaitingActivation: 'AWAITING_ACTIVATION',
  AwaitingTierMap: 'AWAITING_TIER_MAP',
  Cancelled: 'CANCELLED'
} as const;

export type ThirdPartyActivationStatus = typeof ThirdPartyActivationStatus[keyof typeof ThirdPartyActivationStatus];