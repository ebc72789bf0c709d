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

/** The part of the operator's gateway that the app uses. */
export type Query = {
  __typename?: 'Query';
  sales?: Maybe<Sales>;
  me?: Maybe<Customer>;
  identity?: Maybe<Identity>;
  vip?: Maybe<Vip>;
  experimentation?: Maybe<Experimentation>;
  /** Messages about the customer's account. The context is the part of the app that shows them. */
  highlights?: Maybe<Array<Maybe<Highlight>>>;
  /** What to show the customer in a part of the app, such as smartHome. The most important comes first. */
  actions?: Maybe<Array<Maybe<Action>>>;
  broadband?: Maybe<Broadband>;
  mobile?: Maybe<Mobile>;
  /** Returns the personalised content for each component that has any. */
  personalisations?: Maybe<Array<Maybe<Personalisation>>>;
};


/** The part of the operator's gateway that the app uses. */
export type QueryHighlightsArgs = {
  channel?: InputMaybe<Scalars['String']['input']>;
  context?: InputMaybe<Scalars['String']['input']>;
};


/** The part of the operator's gateway that the app uses. */
export type QueryActionsArgs = {
  context: Scalars['String']['input'];
};


/** The part of the operator's gateway that the app uses. */
export type QueryPersonalisationsArgs = {
  components: Array<InputMaybe<PersonalisationInput>>;
};

export type Mutation = {
  __typename?: 'Mutation';
  identity?: Maybe<IdentityMutations>;
  sales?: Maybe<SalesMutations>;
  /** Null, with an error, if the claim is rejected. */
  claimLoyaltyReward?: Maybe<LoyaltyRewardClaim>;
  /** Joins the loyalty programme. If rejected, returns null with an error, or no success flag. */
  updateCustomerLoyalty?: Maybe<LoyaltyUpdate>;
  broadband?: Maybe<BroadbandMutations>;
  mobile?: Maybe<MobileMutations>;
};


export type MutationClaimLoyaltyRewardArgs = {
  rewardCode: Scalars['String']['input'];
};


export type MutationUpdateCustomerLoyaltyArgs = {
  eTag: Scalars['String']['input'];
  status: Scalars['Boolean']['input'];
};


export type MutationMobileArgs = {
  accountNumber: Scalars['String']['input'];
};

export type LoyaltyRewardClaim = {
  __typename?: 'LoyaltyRewardClaim';
  rewardCode?: Maybe<Scalars['String']['output']>;
};

export type Customer = {
  __typename?: 'Customer';
  userRoles?: Maybe<Array<Scalars['String']['output']>>;
  customerDetails?: Maybe<CustomerDetails>;
  /** Personal details from the identity service. For customers without a contract, the gateway has no other personal details. */
  personalDetails?: Maybe<PersonalDetails>;
  billingAccount?: Maybe<Array<BillingAccount>>;
  portfolio?: Maybe<CustomerPortfolio>;
  parties?: Maybe<Array<Party>>;
  /** Only orders that are not complete yet. */
  orders?: Maybe<Array<Order>>;
  serviceCheck?: Maybe<ServiceCheck>;
  /** The customer's id in the chat service. */
  profileID?: Maybe<Scalars['ID']['output']>;
  mobile?: Maybe<CustomerMobile>;
};


export type CustomerBillingAccountArgs = {
  type?: InputMaybe<BillingAccountType>;
};

export type Order = {
  __typename?: 'Order';
  title?: Maybe<Scalars['String']['output']>;
  events?: Maybe<Array<OrderEvent>>;
};

export type OrderEvent = {
  __typename?: 'OrderEvent';
  /** For example VISIT or DELIVERY. */
  type?: Maybe<Scalars['String']['output']>;
  subtype?: Maybe<Scalars['String']['output']>;
  visit?: Maybe<OrderVisit>;
};

export type OrderVisit = {
  __typename?: 'OrderVisit';
  startTime?: Maybe<Scalars['String']['output']>;
  endTime?: Maybe<Scalars['String']['output']>;
};

/** The result of the last check of the customer's services. */
export type ServiceCheck = {
  __typename?: 'ServiceCheck';
  timestamp?: Maybe<Scalars['String']['output']>;
  ragStatus?: Maybe<RagStatusType>;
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
  /** True if the customer works for the operator. */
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
  /** Three letters, such as GBR or IRL. */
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
  /** The reason why the account is restricted. */
  subStatus?: Maybe<AccountRestrictionType>;
  inventory?: Maybe<Inventory>;
  /** Newest first. Empty until the first bill has been issued. */
  bills?: Maybe<Array<BillDescription>>;
  balance?: Maybe<BillingAccountBalance>;
  /** Bills that have not been issued yet, the next one first. */
  predictedBills?: Maybe<Array<PredictedBill>>;
  stashpot?: Maybe<BillingAccountStashpot>;
};


export type BillingAccountBillsArgs = {
  latest?: InputMaybe<Scalars['Boolean']['input']>;
};


export type BillingAccountPredictedBillsArgs = {
  nextBill?: InputMaybe<Scalars['Boolean']['input']>;
};

export type BillDescription = {
  __typename?: 'BillDescription';
  paymentDueDate?: Maybe<Scalars['String']['output']>;
  fromDate?: Maybe<Scalars['String']['output']>;
  toDate?: Maybe<Scalars['String']['output']>;
  total?: Maybe<Scalars['Float']['output']>;
};

export type BillingAccountBalance = {
  __typename?: 'BillingAccountBalance';
  /** The overdue amount. */
  debtAmount?: Maybe<Scalars['Float']['output']>;
  billedAmount?: Maybe<Scalars['Float']['output']>;
};

export type Inventory = {
  __typename?: 'Inventory';
  tv?: Maybe<InventoryDtvService>;
};

export type InventoryDtvService = {
  __typename?: 'InventoryDtvService';
  status?: Maybe<Scalars['String']['output']>;
  products?: Maybe<Array<InventoryProduct>>;
};

export type InventoryProduct = {
  __typename?: 'InventoryProduct';
  type?: Maybe<Scalars['String']['output']>;
  catalogueProductId?: Maybe<Scalars['String']['output']>;
};

export type CustomerPortfolio = {
  __typename?: 'CustomerPortfolio';
  tv?: Maybe<Scalars['Boolean']['output']>;
  broadband?: Maybe<Scalars['Boolean']['output']>;
  talk?: Maybe<Scalars['Boolean']['output']>;
  mobile?: Maybe<Scalars['Boolean']['output']>;
  /** True if the customer has internet TV. */
  zelt?: Maybe<Scalars['Boolean']['output']>;
  smartHome?: Maybe<Scalars['Boolean']['output']>;
  products?: Maybe<Array<CustomerPortfolioProduct>>;
};


export type CustomerPortfolioProductsArgs = {
  filter?: InputMaybe<CustomerPortfolioProductFilterInput>;
  behaviours?: InputMaybe<Array<CustomerPortfolioProductBehaviour>>;
};

export type CustomerPortfolioProductFilterInput = {
  productType?: InputMaybe<Array<InputMaybe<CustomerPortfolioProductTypeEnum>>>;
  featuredCategory?: InputMaybe<Array<FeaturedProductCategory>>;
  status?: InputMaybe<Array<CustomerPortfolioStatusEnum>>;
  isEarlyLife?: InputMaybe<Scalars['Boolean']['input']>;
};

export type CustomerPortfolioProduct = {
  __typename?: 'CustomerPortfolioProduct';
  /** The product code. */
  reference?: Maybe<Scalars['String']['output']>;
  /** Distinguishes the parts of a product, such as the main box from the others. */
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
  /** True for the first weeks after installation or activation. */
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
  advertisedDownloadSpeed?: Maybe<Scalars['Int']['output']>;
  lowerEstimatedAccessLineSpeed?: Maybe<Scalars['Int']['output']>;
  upperEstimatedAccessLineSpeed?: Maybe<Scalars['Int']['output']>;
  minimumAccessLineSpeed?: Maybe<Scalars['Int']['output']>;
  minimumDownloadSpeed?: Maybe<Scalars['Int']['output']>;
  maximumDownloadSpeed?: Maybe<Scalars['Int']['output']>;
  minimumUploadSpeed?: Maybe<Scalars['Int']['output']>;
  maximumUploadSpeed?: Maybe<Scalars['Int']['output']>;
  minimumGuaranteedDownloadSyncSpeed?: Maybe<Scalars['Int']['output']>;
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

export type Party = {
  __typename?: 'Party';
  customerLoyalty?: Maybe<CustomerLoyalty>;
};

export type CustomerLoyalty = {
  __typename?: 'CustomerLoyalty';
  registered?: Maybe<LoyaltyRegistration>;
  /** The version of this record. Joining the programme must send it back. */
  eTag?: Maybe<Scalars['String']['output']>;
  tenure?: Maybe<LoyaltyTenureType>;
  eligibility?: Maybe<LoyaltyEligibility>;
};

export type LoyaltyRegistration = {
  __typename?: 'LoyaltyRegistration';
  status?: Maybe<Scalars['Boolean']['output']>;
  changedDate?: Maybe<Scalars['String']['output']>;
};

export type LoyaltyUpdate = {
  __typename?: 'LoyaltyUpdate';
  changedDate?: Maybe<Scalars['String']['output']>;
  eTag?: Maybe<Scalars['String']['output']>;
  status?: Maybe<Scalars['Boolean']['output']>;
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type LoyaltyTenureType = {
  __typename?: 'LoyaltyTenureType';
  tier?: Maybe<LoyaltyTier>;
  duration?: Maybe<LoyaltyDuration>;
};

export type LoyaltyTier = {
  __typename?: 'LoyaltyTier';
  code?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
};

export type LoyaltyDuration = {
  __typename?: 'LoyaltyDuration';
  years?: Maybe<Scalars['Int']['output']>;
  months?: Maybe<Scalars['Int']['output']>;
  days?: Maybe<Scalars['Int']['output']>;
};

export type LoyaltyEligibility = {
  __typename?: 'LoyaltyEligibility';
  register?: Maybe<LoyaltyVerdict>;
  redeem?: Maybe<LoyaltyVerdict>;
};

export type LoyaltyVerdict = {
  __typename?: 'LoyaltyVerdict';
  eligible?: Maybe<Scalars['Boolean']['output']>;
  reason?: Maybe<Scalars['String']['output']>;
  code?: Maybe<Scalars['String']['output']>;
};

export type Vip = {
  __typename?: 'Vip';
  /** The context is a comma-separated list of reward groups. */
  rewards?: Maybe<Array<Reward>>;
};


export type VipRewardsArgs = {
  context?: InputMaybe<Scalars['String']['input']>;
};

export type Reward = {
  __typename?: 'Reward';
  heading: Scalars['String']['output'];
  subHeading?: Maybe<Scalars['String']['output']>;
  image?: Maybe<RewardImage>;
  journey?: Maybe<RewardJourney>;
  /** ORVO, STRETCH or UNKNOWN. */
  type?: Maybe<Scalars['String']['output']>;
  group: Scalars['String']['output'];
  analytics?: Maybe<RewardAnalytics>;
};

export type RewardImage = {
  __typename?: 'RewardImage';
  url?: Maybe<Scalars['String']['output']>;
};

export type RewardJourney = {
  __typename?: 'RewardJourney';
  url?: Maybe<Scalars['String']['output']>;
  label?: Maybe<Scalars['String']['output']>;
};

export type RewardAnalytics = {
  __typename?: 'RewardAnalytics';
  reference?: Maybe<Scalars['String']['output']>;
};

export type Highlight = {
  __typename?: 'Highlight';
  /** The type of highlight, such as FAILED_PAYMENT. */
  id?: Maybe<Scalars['String']['output']>;
  trackingId?: Maybe<Scalars['String']['output']>;
  contentId?: Maybe<Scalars['String']['output']>;
  heading?: Maybe<Scalars['String']['output']>;
  subHeading?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  severity?: Maybe<HighlightSeverity>;
  icon?: Maybe<Scalars['String']['output']>;
  category?: Maybe<Scalars['String']['output']>;
  cta?: Maybe<HighlightCta>;
  type?: Maybe<HighlightType>;
  /** When the highlight was created. */
  timestamp?: Maybe<Scalars['String']['output']>;
  location?: Maybe<Scalars['String']['output']>;
  behaviours?: Maybe<Array<HighlightBehaviour>>;
  actionable?: Maybe<HighlightActionable>;
};

export type HighlightSeverity = {
  __typename?: 'HighlightSeverity';
  level?: Maybe<HighlightSeverityLevel>;
};

export type HighlightCta = {
  __typename?: 'HighlightCta';
  text?: Maybe<Scalars['String']['output']>;
  href?: Maybe<Scalars['String']['output']>;
  /** The id of an app action in the content service. */
  id?: Maybe<Scalars['String']['output']>;
};

/** What the highlight is about, such as a SIM. */
export type HighlightActionable = {
  __typename?: 'HighlightActionable';
  id?: Maybe<Scalars['String']['output']>;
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
  /** Returns the steps that the customer must still complete before they can use the whole app. */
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

export type Sales = {
  __typename?: 'Sales';
  /** Offers for a new contract. */
  bundles?: Maybe<Array<SalesBundle>>;
  catalogue?: Maybe<SalesCatalogue>;
  basket?: Maybe<SalesBasket>;
};


export type SalesCatalogueArgs = {
  context: CatalogueContextEnum;
  filter?: InputMaybe<CatalogueFilter>;
};

export type SalesBundle = {
  __typename?: 'SalesBundle';
  servicesContentKey?: Maybe<Scalars['String']['output']>;
  displayName?: Maybe<Scalars['String']['output']>;
  offers?: Maybe<Array<SalesBundleOffer>>;
  /** Months. */
  contractLength?: Maybe<Scalars['Int']['output']>;
  price?: Maybe<SalesBundlePrice>;
};

export type SalesBundleOffer = {
  __typename?: 'SalesBundleOffer';
  id?: Maybe<Scalars['String']['output']>;
};

export type SalesBundlePrice = {
  __typename?: 'SalesBundlePrice';
  recurring?: Maybe<SalesBundleAmount>;
  nonRecurring?: Maybe<SalesBundleAmount>;
};

export type SalesBundleAmount = {
  __typename?: 'SalesBundleAmount';
  amount?: Maybe<Scalars['Float']['output']>;
  undiscountedAmount?: Maybe<Scalars['Float']['output']>;
};

export type CatalogueFilter = {
  catalogueName?: InputMaybe<Scalars['String']['input']>;
  products?: InputMaybe<Array<InputMaybe<CatalogueProductFilter>>>;
  recommendations?: InputMaybe<CatalogueRecommendationsFilter>;
};

export type CatalogueRecommendationsFilter = {
  channel?: InputMaybe<SalesChannel>;
  /** The part of the app that will show the recommendation. */
  context?: InputMaybe<Scalars['String']['input']>;
};

export type CatalogueProductFilter = {
  reference?: InputMaybe<Scalars['String']['input']>;
};

export type SalesCatalogue = {
  __typename?: 'SalesCatalogue';
  products?: Maybe<Array<CatalogueProduct>>;
};

export type CatalogueProduct = {
  __typename?: 'CatalogueProduct';
  name?: Maybe<Scalars['String']['output']>;
  reference?: Maybe<Scalars['String']['output']>;
  owned?: Maybe<Scalars['Boolean']['output']>;
  addable?: Maybe<Scalars['Boolean']['output']>;
  removable?: Maybe<Scalars['Boolean']['output']>;
  inBasket?: Maybe<Scalars['Boolean']['output']>;
  inBasketActions?: Maybe<Array<SalesAction>>;
  specialisations?: Maybe<Array<CatalogueProductSpecialisation>>;
  cost?: Maybe<CatalogueCost>;
  offerTimeline?: Maybe<Array<CatalogueOffer>>;
  contract?: Maybe<CatalogueContract>;
  details?: Maybe<CatalogueProductDetails>;
  stock?: Maybe<CatalogueStock>;
  /** What else changes if the customer takes this option. */
  impact?: Maybe<CatalogueImpact>;
  recommendationId?: Maybe<Scalars['String']['output']>;
  /** The id of the decision that selected the recommendation. */
  decisionId?: Maybe<Scalars['String']['output']>;
  actionPath?: Maybe<Scalars['String']['output']>;
  content?: Maybe<CatalogueProductContent>;
};

/** The content for a recommended product. */
export type CatalogueProductContent = {
  __typename?: 'CatalogueProductContent';
  contentId?: Maybe<Scalars['String']['output']>;
  heading?: Maybe<Scalars['String']['output']>;
  /** Markdown. */
  description?: Maybe<Scalars['String']['output']>;
  image?: Maybe<CatalogueImage>;
  logo?: Maybe<CatalogueImage>;
  highlight?: Maybe<CatalogueHighlight>;
  disclaimer?: Maybe<Scalars['String']['output']>;
  pricing?: Maybe<CataloguePricing>;
  action?: Maybe<CatalogueProductAction>;
  additionalInfo?: Maybe<CatalogueProductAction>;
};

export type CatalogueImage = {
  __typename?: 'CatalogueImage';
  url?: Maybe<Scalars['String']['output']>;
  alt?: Maybe<Scalars['String']['output']>;
  contentId?: Maybe<Scalars['String']['output']>;
};

export type CatalogueHighlight = {
  __typename?: 'CatalogueHighlight';
  label?: Maybe<Scalars['String']['output']>;
  theme?: Maybe<Scalars['String']['output']>;
  position?: Maybe<Scalars['String']['output']>;
};

/** Prices as formatted text. */
export type CataloguePricing = {
  __typename?: 'CataloguePricing';
  formattedPrice?: Maybe<Scalars['String']['output']>;
  formattedUndiscountedPrice?: Maybe<Scalars['String']['output']>;
  prefix?: Maybe<Scalars['String']['output']>;
  suffix?: Maybe<Scalars['String']['output']>;
  contractDisclaimer?: Maybe<Scalars['String']['output']>;
  contentId?: Maybe<Scalars['String']['output']>;
  oneOff?: Maybe<CataloguePricing>;
};

export type CatalogueProductAction = {
  __typename?: 'CatalogueProductAction';
  label?: Maybe<Scalars['String']['output']>;
  path?: Maybe<Scalars['String']['output']>;
  directive?: Maybe<CatalogueProductActionDirective>;
};

/** £12.50 has the main part 12 and the fractional part 50. */
export type CataloguePrice = {
  __typename?: 'CataloguePrice';
  main?: Maybe<Scalars['Int']['output']>;
  fractional?: Maybe<Scalars['Int']['output']>;
  negative?: Maybe<Scalars['Boolean']['output']>;
};

export type CatalogueCharge = {
  __typename?: 'CatalogueCharge';
  price?: Maybe<CataloguePrice>;
  undiscountedPrice?: Maybe<CataloguePrice>;
  /** ISO 8601, such as P12M, like all durations in the catalogue. */
  duration?: Maybe<Scalars['String']['output']>;
};

export type CatalogueCost = {
  __typename?: 'CatalogueCost';
  currency?: Maybe<AccountCurrencyType>;
  recurring?: Maybe<CatalogueCharge>;
  oneOff?: Maybe<CatalogueCharge>;
  contract?: Maybe<CatalogueContractCost>;
};

export type CatalogueContractCost = {
  __typename?: 'CatalogueContractCost';
  reference?: Maybe<Scalars['String']['output']>;
  duration?: Maybe<Scalars['String']['output']>;
  status?: Maybe<Scalars['String']['output']>;
  timeline?: Maybe<Array<CatalogueCharge>>;
};

export type CatalogueOffer = {
  __typename?: 'CatalogueOffer';
  duration?: Maybe<Scalars['String']['output']>;
  endDate?: Maybe<Scalars['String']['output']>;
  price?: Maybe<CataloguePrice>;
};

export type CatalogueContract = {
  __typename?: 'CatalogueContract';
  duration?: Maybe<Scalars['String']['output']>;
  endDate?: Maybe<Scalars['String']['output']>;
};

export type CatalogueProductDetails = {
  __typename?: 'CatalogueProductDetails';
  availabilityReasons?: Maybe<Array<Scalars['String']['output']>>;
  fulfilmentType?: Maybe<Scalars['String']['output']>;
};

export type CatalogueStock = {
  __typename?: 'CatalogueStock';
  level?: Maybe<Scalars['String']['output']>;
};

export type CatalogueImpact = {
  __typename?: 'CatalogueImpact';
  products?: Maybe<Array<CatalogueImpactedProduct>>;
  differentialCost?: Maybe<CatalogueDifferentialCost>;
  summarisedActions?: Maybe<Array<Scalars['String']['output']>>;
};

export type CatalogueImpactedProduct = {
  __typename?: 'CatalogueImpactedProduct';
  reference?: Maybe<Scalars['String']['output']>;
  action?: Maybe<Scalars['String']['output']>;
};

export type CatalogueDifferentialCost = {
  __typename?: 'CatalogueDifferentialCost';
  currency?: Maybe<AccountCurrencyType>;
  recurringPrice?: Maybe<CataloguePrice>;
};

export type SalesMutations = {
  __typename?: 'SalesMutations';
  journeyManagement?: Maybe<JourneyManagement>;
  /** Adding an option replaces any other option of the same product. */
  updateBasket?: Maybe<SalesBasketUpdate>;
};


export type SalesMutationsUpdateBasketArgs = {
  modifications?: InputMaybe<Array<InputMaybe<ProductInput>>>;
  basketAction?: InputMaybe<BasketActionEnum>;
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

export type Experimentation = {
  __typename?: 'Experimentation';
  experiments?: Maybe<Array<Experiment>>;
};


export type ExperimentationExperimentsArgs = {
  input: ExperimentsInput;
};

export type ExperimentsInput = {
  project: Project;
  /** An empty list returns all experiments of the project. */
  experimentNames: Array<Scalars['String']['input']>;
  trackDecisions?: InputMaybe<Scalars['Boolean']['input']>;
  audience?: InputMaybe<ExperimentsAudienceInput>;
};

export type ExperimentsAudienceInput = {
  populators?: InputMaybe<Array<ExperimentsInputPopulator>>;
  attributes?: InputMaybe<ExperimentsAttributesInput>;
};

export type ExperimentsAttributesInput = {
  context?: InputMaybe<Scalars['String']['input']>;
};

export type Experiment = {
  __typename?: 'Experiment';
  experimentName: Scalars['String']['output'];
  decision?: Maybe<Scalars['String']['output']>;
  variables?: Maybe<Array<ExperimentVariable>>;
};

export type ExperimentVariable = {
  key: Scalars['String']['output'];
};

export type StringValue = ExperimentVariable & {
  __typename?: 'StringValue';
  key: Scalars['String']['output'];
  value?: Maybe<Scalars['String']['output']>;
};

export type BooleanValue = ExperimentVariable & {
  __typename?: 'BooleanValue';
  key: Scalars['String']['output'];
  value?: Maybe<Scalars['Boolean']['output']>;
};

export type IntegerValue = ExperimentVariable & {
  __typename?: 'IntegerValue';
  key: Scalars['String']['output'];
  value?: Maybe<Scalars['Int']['output']>;
};

export type FloatValue = ExperimentVariable & {
  __typename?: 'FloatValue';
  key: Scalars['String']['output'];
  value?: Maybe<Scalars['Float']['output']>;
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
export const BasketActionEnum = {
  Add: 'add',
  Modify: 'modify',
  Remove: 'remove'
} as const;

export type BasketActionEnum = typeof BasketActionEnum[keyof typeof BasketActionEnum];
export const BillingAccountType = {
  Amp: 'amp',
  Mobile: 'mobile',
  SmartHome: 'smartHome',
  TriplePlay: 'triplePlay',
  Zelt: 'zelt'
} as const;

export type BillingAccountType = typeof BillingAccountType[keyof typeof BillingAccountType];
export const BroadbandAdvancedSecurityStatus = {
  Disabled: 'DISABLED',
  DisablementFailed: 'DISABLEMENT_FAILED',
  DisablementStarted: 'DISABLEMENT_STARTED',
  Enabled: 'ENABLED',
  EnablementFailed: 'ENABLEMENT_FAILED',
  EnablementStarted: 'ENABLEMENT_STARTED'
} as const;

export type BroadbandAdvancedSecurityStatus = typeof BroadbandAdvancedSecurityStatus[keyof typeof BroadbandAdvancedSecurityStatus];
export const BroadbandConnectionStatus = {
  Offline: 'OFFLINE',
  Online: 'ONLINE'
} as const;

export type BroadbandConnectionStatus = typeof BroadbandConnectionStatus[keyof typeof BroadbandConnectionStatus];
export const BroadbandDeviceType = {
  Camera: 'CAMERA',
  Desktop: 'DESKTOP',
  Doorbell: 'DOORBELL',
  Extender: 'EXTENDER',
  GamesConsole: 'GAMES_CONSOLE',
  Generic: 'GENERIC',
  Iot: 'IOT',
  Laptop: 'LAPTOP',
  Light: 'LIGHT',
  Microphone: 'MICROPHONE',
  NetworkDevice: 'NETWORK_DEVICE',
  Phone: 'PHONE',
  Printer: 'PRINTER',
  SetTopBox: 'SET_TOP_BOX',
  StreamingDevice: 'STREAMING_DEVICE',
  Tablet: 'TABLET',
  Thermostat: 'THERMOSTAT',
  Tv: 'TV',
  Wearable: 'WEARABLE'
} as const;

export type BroadbandDeviceType = typeof BroadbandDeviceType[keyof typeof BroadbandDeviceType];
/** What the customer can see and change in their home Wi-Fi. */
export const BroadbandEntitlement = {
  ActionAdvancedSecurityThreats: 'ACTION_ADVANCED_SECURITY_THREATS',
  Core: 'CORE',
  ExtenderManagement: 'EXTENDER_MANAGEMENT',
  ForgetDevice: 'FORGET_DEVICE',
  FpsOnly: 'FPS_ONLY',
  ManageActiveTime: 'MANAGE_ACTIVE_TIME',
  ManageDowntimeSchedule: 'MANAGE_DOWNTIME_SCHEDULE',
  ManageGroups: 'MANAGE_GROUPS',
  ManageNetworks: 'MANAGE_NETWORKS',
  ManagePauseDevice: 'MANAGE_PAUSE_DEVICE',
  ManagePauseGroup: 'MANAGE_PAUSE_GROUP',
  ManagePrioritisedDevices: 'MANAGE_PRIORITISED_DEVICES',
  RemoveExtender: 'REMOVE_EXTENDER',
  RenameDevice: 'RENAME_DEVICE',
  RestartGateway: 'RESTART_GATEWAY',
  ShareNetworkConnection: 'SHARE_NETWORK_CONNECTION',
  ToggleAdvancedSecurity: 'TOGGLE_ADVANCED_SECURITY',
  ViewActiveTimeDetails: 'VIEW_ACTIVE_TIME_DETAILS',
  ViewAdvancedSecurityThreats: 'VIEW_ADVANCED_SECURITY_THREATS',
  ViewDevices: 'VIEW_DEVICES',
  ViewGatewayDetails: 'VIEW_GATEWAY_DETAILS',
  ViewGroups: 'VIEW_GROUPS',
  ViewPauseDevice: 'VIEW_PAUSE_DEVICE',
  ViewPrioritisedDevices: 'VIEW_PRIORITISED_DEVICES'
} as const;

export type BroadbandEntitlement = typeof BroadbandEntitlement[keyof typeof BroadbandEntitlement];
/** Avatars for Wi-Fi profiles and downtime schedules. */
export const BroadbandIconType = {
  DowntimeAvatar_1: 'DOWNTIME_AVATAR_1',
  DowntimeAvatar_2: 'DOWNTIME_AVATAR_2',
  DowntimeAvatar_3: 'DOWNTIME_AVATAR_3',
  DowntimeAvatar_4: 'DOWNTIME_AVATAR_4',
  Generic: 'GENERIC',
  GroupAvatar_1: 'GROUP_AVATAR_1',
  GroupAvatar_2: 'GROUP_AVATAR_2',
  GroupAvatar_3: 'GROUP_AVATAR_3',
  GroupAvatar_4: 'GROUP_AVATAR_4',
  GroupAvatar_5: 'GROUP_AVATAR_5',
  GroupAvatar_6: 'GROUP_AVATAR_6',
  GroupAvatar_7: 'GROUP_AVATAR_7',
  GroupAvatar_8: 'GROUP_AVATAR_8'
} as const;

export type BroadbandIconType = typeof BroadbandIconType[keyof typeof BroadbandIconType];
/** Whether a device was paused manually or by a schedule. */
export const BroadbandPauseType = {
  Downtime: 'DOWNTIME',
  None: 'NONE',
  Paused: 'PAUSED'
} as const;

export type BroadbandPauseType = typeof BroadbandPauseType[keyof typeof BroadbandPauseType];
export const BroadbandPortForwardingProtocol = {
  Tcp: 'TCP',
  TcpAndUdp: 'TCP_AND_UDP',
  Udp: 'UDP'
} as const;

export type BroadbandPortForwardingProtocol = typeof BroadbandPortForwardingProtocol[keyof typeof BroadbandPortForwardingProtocol];
export const BroadbandScheduleActivity = {
  Bedtime: 'BEDTIME',
  Dinner: 'DINNER',
  DoNotDisturb: 'DO_NOT_DISTURB',
  Homework: 'HOMEWORK'
} as const;

export type BroadbandScheduleActivity = typeof BroadbandScheduleActivity[keyof typeof BroadbandScheduleActivity];
export const BroadbandWirelessExtenderConnectionPointType = {
  Extender: 'EXTENDER',
  Hub: 'HUB'
} as const;

export type BroadbandWirelessExtenderConnectionPointType = typeof BroadbandWirelessExtenderConnectionPointType[keyof typeof BroadbandWirelessExtenderConnectionPointType];
export const BroadbandWirelessSecurityLevel = {
  Wpa2: 'WPA2',
  Wpa3: 'WPA3',
  Wpa3T: 'WPA3_T',
  WpaWpa2: 'WPA_WPA2'
} as const;

export type BroadbandWirelessSecurityLevel = typeof BroadbandWirelessSecurityLevel[keyof typeof BroadbandWirelessSecurityLevel];
export const CatalogueContextEnum = {
  Browse: 'BROWSE',
  Buy: 'BUY',
  Cancel: 'CANCEL',
  Crossgrade: 'CROSSGRADE',
  Downgrade: 'DOWNGRADE',
  Recommendations: 'RECOMMENDATIONS',
  Replace: 'REPLACE',
  Upgrade: 'UPGRADE',
  UpgradeCrossgrade: 'UPGRADE_CROSSGRADE',
  UpgradeOnly: 'UPGRADE_ONLY',
  Upsell: 'UPSELL'
} as const;

export type CatalogueContextEnum = typeof CatalogueContextEnum[keyof typeof CatalogueContextEnum];
export const CatalogueProductActionDirective = {
  OpenAsArticle: 'OPEN_AS_ARTICLE',
  OpenAsJourney: 'OPEN_AS_JOURNEY',
  OpenInApp: 'OPEN_IN_APP',
  OpenInBrowser: 'OPEN_IN_BROWSER',
  OpenToRedirect: 'OPEN_TO_REDIRECT'
} as const;

export type CatalogueProductActionDirective = typeof CatalogueProductActionDirective[keyof typeof CatalogueProductActionDirective];
export const CatalogueProductSpecialisation = {
  FreeTrial: 'FREE_TRIAL'
} as const;

export type CatalogueProductSpecialisation = typeof CatalogueProductSpecialisation[keyof typeof CatalogueProductSpecialisation];
export const CustomerPortfolioProductBehaviour = {
  /** A single entry for all mini boxes in a home. */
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
export const Day = {
  Friday: 'FRIDAY',
  Monday: 'MONDAY',
  Saturday: 'SATURDAY',
  Sunday: 'SUNDAY',
  Thursday: 'THURSDAY',
  Tuesday: 'TUESDAY',
  Wednesday: 'WEDNESDAY'
} as const;

export type Day = typeof Day[keyof typeof Day];
export const ESimFulfilmentMethod = {
  Seamless: 'SEAMLESS',
  Unknown: 'UNKNOWN'
} as const;

export type ESimFulfilmentMethod = typeof ESimFulfilmentMethod[keyof typeof ESimFulfilmentMethod];
export const EmailType = {
  Alias: 'ALIAS',
  Crm: 'CRM',
  Yahoo: 'YAHOO'
} as const;

export type EmailType = typeof EmailType[keyof typeof EmailType];
/** The data by which the experiment service selects its audience. */
export const ExperimentsInputPopulator = {
  Location: 'LOCATION',
  Portfolio: 'PORTFOLIO'
} as const;

export type ExperimentsInputPopulator = typeof ExperimentsInputPopulator[keyof typeof ExperimentsInputPopulator];
export const FeaturedProductCategory = {
  Broadband: 'BROADBAND',
  Lumira: 'LUMIRA',
  Mobile: 'MOBILE',
  Orvobrio: 'ORVOBRIO',
  Talk: 'TALK',
  Tallis: 'TALLIS'
} as const;

export type FeaturedProductCategory = typeof FeaturedProductCategory[keyof typeof FeaturedProductCategory];
export const HighlightBehaviour = {
  Dismissable: 'DISMISSABLE',
  Exclusive: 'EXCLUSIVE',
  PiiDescription: 'PII_DESCRIPTION',
  Popup: 'POPUP'
} as const;

export type HighlightBehaviour = typeof HighlightBehaviour[keyof typeof HighlightBehaviour];
export const HighlightSeverityLevel = {
  Critical: 'CRITICAL',
  Normal: 'NORMAL'
} as const;

export type HighlightSeverityLevel = typeof HighlightSeverityLevel[keyof typeof HighlightSeverityLevel];
export const HighlightType = {
  Action: 'ACTION',
  Alert: 'ALERT',
  Recommendation: 'RECOMMENDATION'
} as const;

export type HighlightType = typeof HighlightType[keyof typeof HighlightType];
export const InventoryResourceStatus = {
  Active: 'ACTIVE',
  Ceased: 'CEASED',
  Preactive: 'PREACTIVE',
  PreactiveCancelled: 'PREACTIVE_CANCELLED',
  Restricted: 'RESTRICTED'
} as const;

export type InventoryResourceStatus = typeof InventoryResourceStatus[keyof typeof InventoryResourceStatus];
export const LanConnectionType = {
  None: 'NONE',
  Wired: 'WIRED',
  Wireless: 'WIRELESS'
} as const;

export type LanConnectionType = typeof LanConnectionType[keyof typeof LanConnectionType];
export const MobileDevicePrimaryStatus = {
  IsActive: 'IS_ACTIVE',
  IsCeased: 'IS_CEASED',
  IsPendingCancel: 'IS_PENDING_CANCEL',
  IsPreactive: 'IS_PREACTIVE'
} as const;

export type MobileDevicePrimaryStatus = typeof MobileDevicePrimaryStatus[keyof typeof MobileDevicePrimaryStatus];
export const MobilePrimaryStatus = {
  IsActive: 'IS_ACTIVE',
  IsCeased: 'IS_CEASED',
  IsPendingCancel: 'IS_PENDING_CANCEL',
  IsPreactive: 'IS_PREACTIVE',
  IsRestricted: 'IS_RESTRICTED'
} as const;

export type MobilePrimaryStatus = typeof MobilePrimaryStatus[keyof typeof MobilePrimaryStatus];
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
/** The team whose experiments are requested. */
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
export const RagStatusType = {
  Amber: 'AMBER',
  Green: 'GREEN',
  Grey: 'GREY',
  Red: 'RED'
} as const;

export type RagStatusType = typeof RagStatusType[keyof typeof RagStatusType];
export const SalesAction = {
  Cease: 'CEASE',
  Install: 'INSTALL',
  Provide: 'PROVIDE',
  Remove: 'REMOVE'
} as const;

export type SalesAction = typeof SalesAction[keyof typeof SalesAction];
export const SalesChannel = {
  Direct: 'DIRECT',
  Dotcom: 'DOTCOM',
  Interactive: 'INTERACTIVE',
  Orvoapp: 'ORVOAPP',
  Retail: 'RETAIL'
} as const;

export type SalesChannel = typeof SalesChannel[keyof typeof SalesChannel];
export const SimType = {
  ESim: 'eSIM',
  PSim: 'pSIM'
} as const;

export type SimType = typeof SimType[keyof typeof SimType];
export const ThirdPartyActivationStatus = {
  Activated: 'ACTIVATED',
  AwaitingActivation: 'AWAITING_ACTIVATION',
  AwaitingTierMap: 'AWAITING_TIER_MAP',
  Cancelled: 'CANCELLED'
} as const;

export type ThirdPartyActivationStatus = typeof ThirdPartyActivationStatus[keyof typeof ThirdPartyActivationStatus];
export const WirelessBand = {
  Ghz_2_4: 'GHZ_2_4',
  Ghz_5: 'GHZ_5',
  Ghz_6: 'GHZ_6'
} as const;

export type WirelessBand = typeof WirelessBand[keyof typeof WirelessBand];
export type Action = {
  __typename?: 'Action';
  name?: Maybe<Scalars['String']['output']>;
};

export type ProductInput = {
  reference: Scalars['String']['input'];
  action?: InputMaybe<SalesAction>;
  /** ISO 8601. Missing or empty for an option without a contract. */
  contractLength?: InputMaybe<Scalars['String']['input']>;
};

export type SalesBasketUpdate = {
  __typename?: 'SalesBasketUpdate';
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type SalesBasket = {
  __typename?: 'SalesBasket';
  summary?: Maybe<SalesBasketSummary>;
  status?: Maybe<Scalars['String']['output']>;
};


export type SalesBasketSummaryArgs = {
  filter?: InputMaybe<SalesBasketFilter>;
};

export type SalesBasketFilter = {
  actions?: InputMaybe<Array<InputMaybe<Scalars['String']['input']>>>;
  paymentType?: InputMaybe<Array<InputMaybe<SalesPaymentType>>>;
  excludeGrouping?: InputMaybe<SalesBasketGrouping>;
};

export type SalesBasketSummary = {
  __typename?: 'SalesBasketSummary';
  items?: Maybe<Array<Maybe<SalesBasketItem>>>;
};

export type SalesBasketItem = {
  __typename?: 'SalesBasketItem';
  reference?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  action?: Maybe<Scalars['String']['output']>;
  offers?: Maybe<Array<Maybe<SalesBasketOffer>>>;
  broadbandTechnology?: Maybe<Scalars['String']['output']>;
  device?: Maybe<ProductDevice>;
  cost?: Maybe<CatalogueCost>;
  contract?: Maybe<CatalogueContract>;
};

export type SalesBasketOffer = {
  __typename?: 'SalesBasketOffer';
  code?: Maybe<Scalars['String']['output']>;
  reference?: Maybe<Scalars['String']['output']>;
};

export const SalesBasketGrouping = {
  TvDeliveryFee: 'TV_DELIVERY_FEE'
} as const;

export type SalesBasketGrouping = typeof SalesBasketGrouping[keyof typeof SalesBasketGrouping];
export const SalesPaymentType = {
  Cca: 'CCA',
  Monthly: 'MONTHLY',
  None: 'NONE',
  OneOffBilled: 'ONE_OFF_BILLED',
  OneOffPayment: 'ONE_OFF_PAYMENT'
} as const;

export type SalesPaymentType = typeof SalesPaymentType[keyof typeof SalesPaymentType];
export type Broadband = {
  __typename?: 'Broadband';
  isHubActivated?: Maybe<Scalars['Boolean']['output']>;
  entitlements?: Maybe<Array<BroadbandEntitlement>>;
  advancedSecurity?: Maybe<BroadbandAdvancedSecurity>;
  wirelessInternetHub?: Maybe<BroadbandWirelessInternetHub>;
};

export type BroadbandAdvancedSecurity = {
  __typename?: 'BroadbandAdvancedSecurity';
  status?: Maybe<BroadbandAdvancedSecurityStatus>;
};

export type BroadbandWirelessInternetHub = {
  __typename?: 'BroadbandWirelessInternetHub';
  name?: Maybe<Scalars['String']['output']>;
  hardwareDetails?: Maybe<BroadbandHardwareDetails>;
  status?: Maybe<BroadbandConnectionStatus>;
  macAddress?: Maybe<Scalars['String']['output']>;
  hasPreviouslyConnected?: Maybe<Scalars['Boolean']['output']>;
  /** The devices that are connected directly to the hub. Each pod has a list of its own. */
  devices?: Maybe<Array<BroadbandDevice>>;
  deviceGroups?: Maybe<Array<BroadbandDeviceGroup>>;
  wirelessExtenders?: Maybe<Array<BroadbandWirelessExtender>>;
  /** One for each radio band. */
  wirelessConfigurations?: Maybe<Array<BroadbandWirelessConfiguration>>;
  /** The hub's IP address in the home network. */
  ipAddress?: Maybe<Scalars['String']['output']>;
  lanNetmask?: Maybe<Scalars['String']['output']>;
  dhcp?: Maybe<BroadbandDhcpRange>;
  dmz?: Maybe<BroadbandDmz>;
};


export type BroadbandWirelessInternetHubDevicesArgs = {
  filterByReferences?: InputMaybe<Array<Scalars['String']['input']>>;
  hasPortForwardingRules?: InputMaybe<Scalars['Boolean']['input']>;
};

export type BroadbandHardwareDetails = {
  __typename?: 'BroadbandHardwareDetails';
  serialNumber?: Maybe<Scalars['String']['output']>;
  vendor?: Maybe<Scalars['String']['output']>;
  modelName?: Maybe<Scalars['String']['output']>;
  hardwareVersion?: Maybe<Scalars['String']['output']>;
  firmwareVersion?: Maybe<Scalars['String']['output']>;
  isFirmwareSupported?: Maybe<Scalars['Boolean']['output']>;
};

/** A pod, which extends the range of the Wi-Fi. */
export type BroadbandWirelessExtender = {
  __typename?: 'BroadbandWirelessExtender';
  reference: Scalars['String']['output'];
  name?: Maybe<Scalars['String']['output']>;
  connection?: Maybe<BroadbandLanDetails>;
  hardwareDetails?: Maybe<BroadbandHardwareDetails>;
  connectionPoint?: Maybe<BroadbandWirelessExtenderConnectionPoint>;
  devices?: Maybe<Array<BroadbandDevice>>;
  hasPreviouslyConnected?: Maybe<Scalars['Boolean']['output']>;
};

export type BroadbandWirelessExtenderConnectionPoint = {
  __typename?: 'BroadbandWirelessExtenderConnectionPoint';
  type?: Maybe<BroadbandWirelessExtenderConnectionPointType>;
  /** The pod through which this pod is connected. Null if it is connected to the hub. */
  extender?: Maybe<BroadbandWirelessExtender>;
};

export type BroadbandWirelessConfiguration = {
  __typename?: 'BroadbandWirelessConfiguration';
  band: WirelessBand;
  ssid: Scalars['String']['output'];
  password: Scalars['String']['output'];
  securityLevel: BroadbandWirelessSecurityLevel;
  isEnabled: Scalars['Boolean']['output'];
  isBroadcastingEnabled: Scalars['Boolean']['output'];
};

export type BroadbandDhcpRange = {
  __typename?: 'BroadbandDhcpRange';
  start?: Maybe<Scalars['String']['output']>;
  end?: Maybe<Scalars['String']['output']>;
};

export type BroadbandDmz = {
  __typename?: 'BroadbandDmz';
  isEnabled?: Maybe<Scalars['Boolean']['output']>;
  /** Also stored while the DMZ is off. */
  ipAddress?: Maybe<Scalars['String']['output']>;
};

export type BroadbandDevice = {
  __typename?: 'BroadbandDevice';
  /** The device's MAC address. */
  reference: Scalars['String']['output'];
  name?: Maybe<Scalars['String']['output']>;
  type?: Maybe<BroadbandDeviceType>;
  brand?: Maybe<Scalars['String']['output']>;
  model?: Maybe<Scalars['String']['output']>;
  operatingSystem?: Maybe<Scalars['String']['output']>;
  connection?: Maybe<BroadbandLanDetails>;
  isInternetActive?: Maybe<Scalars['Boolean']['output']>;
  group?: Maybe<BroadbandDeviceGroup>;
  pause?: Maybe<BroadbandPause>;
  isPrioritisableType?: Maybe<Scalars['Boolean']['output']>;
  /** Null if the device is not currently prioritised. */
  prioritisation?: Maybe<BroadbandPrioritisation>;
  signalStrength?: Maybe<BroadbandSignalStrength>;
  threats?: Maybe<Array<BroadbandThreat>>;
  portForwardingRules?: Maybe<Array<BroadbandPortForwardingRule>>;
};

export type BroadbandLanDetails = {
  __typename?: 'BroadbandLANDetails';
  ipAddress?: Maybe<Scalars['String']['output']>;
  status?: Maybe<BroadbandConnectionStatus>;
  lastConnected?: Maybe<Scalars['String']['output']>;
  macAddress?: Maybe<Scalars['String']['output']>;
  hostname?: Maybe<Scalars['String']['output']>;
  connectionType?: Maybe<LanConnectionType>;
};

export type BroadbandPause = {
  __typename?: 'BroadbandPause';
  type?: Maybe<BroadbandPauseType>;
  /** Null if the pause has no end and must be ended manually. */
  end?: Maybe<Scalars['String']['output']>;
};

export type BroadbandPrioritisation = {
  __typename?: 'BroadbandPrioritisation';
  startedAt?: Maybe<Scalars['String']['output']>;
  endsAt?: Maybe<Scalars['String']['output']>;
};

export type BroadbandSignalStrength = {
  __typename?: 'BroadbandSignalStrength';
  isSignalWeak?: Maybe<Scalars['Boolean']['output']>;
};

export type BroadbandThreat = {
  __typename?: 'BroadbandThreat';
  isThreatResolved?: Maybe<Scalars['Boolean']['output']>;
};

export type BroadbandPortForwardingRule = {
  __typename?: 'BroadbandPortForwardingRule';
  reference: Scalars['String']['output'];
  protocol: BroadbandPortForwardingProtocol;
  startPort: Scalars['Int']['output'];
  endPort: Scalars['Int']['output'];
  isPortRange: Scalars['Boolean']['output'];
};

/** A profile: a named group of devices. */
export type BroadbandDeviceGroup = {
  __typename?: 'BroadbandDeviceGroup';
  reference: Scalars['String']['output'];
  name?: Maybe<Scalars['String']['output']>;
  icon?: Maybe<BroadbandIcon>;
  pause?: Maybe<BroadbandPause>;
  isInternetActive?: Maybe<Scalars['Boolean']['output']>;
  schedules?: Maybe<Array<BroadbandDowntimeSchedule>>;
};

export type BroadbandIcon = {
  __typename?: 'BroadbandIcon';
  reference: BroadbandIconType;
};

export type BroadbandDowntimeSchedule = {
  __typename?: 'BroadbandDowntimeSchedule';
  reference: Scalars['String']['output'];
  name: Scalars['String']['output'];
  icon?: Maybe<BroadbandIcon>;
  /** The days on which the downtime starts. */
  days: Array<Day>;
  timeOfDayPeriod: BroadbandTimeOfDayPeriod;
  /** True while the downtime is running. */
  isActive?: Maybe<Scalars['Boolean']['output']>;
};

/** Local time in the home. If the end is before the start, it is on the next day. */
export type BroadbandTimeOfDayPeriod = {
  __typename?: 'BroadbandTimeOfDayPeriod';
  start: BroadbandTimeOfDay;
  end: BroadbandTimeOfDay;
};

export type BroadbandTimeOfDay = {
  __typename?: 'BroadbandTimeOfDay';
  hour: Scalars['Int']['output'];
  minute: Scalars['Int']['output'];
  second?: Maybe<Scalars['Int']['output']>;
};

export type BroadbandMutations = {
  __typename?: 'BroadbandMutations';
  wirelessInternetHub?: Maybe<BroadbandHubMutations>;
  advancedSecurity?: Maybe<BroadbandAdvancedSecurityMutations>;
};

export type BroadbandAdvancedSecurityMutations = {
  __typename?: 'BroadbandAdvancedSecurityMutations';
  toggleAdvancedSecurity?: Maybe<BroadbandAdvancedSecurityResult>;
};


export type BroadbandAdvancedSecurityMutationsToggleAdvancedSecurityArgs = {
  isEnabled: Scalars['Boolean']['input'];
};

export type BroadbandAdvancedSecurityResult = {
  __typename?: 'BroadbandAdvancedSecurityResult';
  success?: Maybe<Scalars['Boolean']['output']>;
};

export type BroadbandHubMutations = {
  __typename?: 'BroadbandHubMutations';
  createDeviceGroup?: Maybe<BroadbandDeviceGroup>;
  /** Registers one of the customer's pods. Its name is the serial number until it is renamed. */
  addWirelessExtender?: Maybe<BroadbandWirelessExtender>;
  wirelessExtenders?: Maybe<BroadbandWirelessExtenderMutations>;
  devices?: Maybe<BroadbandDeviceMutations>;
  deviceGroups?: Maybe<BroadbandDeviceGroupMutations>;
  wirelessConfigurations?: Maybe<BroadbandWirelessConfigurationMutations>;
  dmz?: Maybe<BroadbandDmzMutations>;
};


export type BroadbandHubMutationsCreateDeviceGroupArgs = {
  icon: Scalars['String']['input'];
  name: Scalars['String']['input'];
  deviceReferences?: InputMaybe<Array<Scalars['String']['input']>>;
};


export type BroadbandHubMutationsAddWirelessExtenderArgs = {
  serialNumber: Scalars['String']['input'];
};

export type BroadbandWirelessExtenderMutations = {
  __typename?: 'BroadbandWirelessExtenderMutations';
  rename?: Maybe<BroadbandWirelessExtender>;
};


export type BroadbandWirelessExtenderMutationsRenameArgs = {
  reference: Scalars['String']['input'];
  name: Scalars['String']['input'];
};

export type BroadbandDeviceMutations = {
  __typename?: 'BroadbandDeviceMutations';
  /** Only works for an offline device. The device reappears when it connects again. */
  forget?: Maybe<Scalars['Boolean']['output']>;
  rename?: Maybe<BroadbandDevice>;
  /** The duration is in ISO 8601, such as PT1H5M. Without it, the pause lasts until `unpause` is called. */
  pause?: Maybe<BroadbandDevice>;
  unpause?: Maybe<BroadbandDevice>;
  /** Only one device can be prioritised at a time. */
  prioritise?: Maybe<BroadbandDevice>;
  unprioritise?: Maybe<BroadbandDevice>;
  /** Replaces all rules of the device. */
  setPortForwardingRules?: Maybe<Scalars['Boolean']['output']>;
};


export type BroadbandDeviceMutationsForgetArgs = {
  reference: Scalars['String']['input'];
};


export type BroadbandDeviceMutationsRenameArgs = {
  reference: Scalars['String']['input'];
  name: Scalars['String']['input'];
};


export type BroadbandDeviceMutationsPauseArgs = {
  reference: Scalars['String']['input'];
  duration?: InputMaybe<Scalars['String']['input']>;
};


export type BroadbandDeviceMutationsUnpauseArgs = {
  reference: Scalars['String']['input'];
};


export type BroadbandDeviceMutationsPrioritiseArgs = {
  reference: Scalars['String']['input'];
  durationInMinutes: Scalars['Int']['input'];
};


export type BroadbandDeviceMutationsUnprioritiseArgs = {
  reference: Scalars['String']['input'];
};


export type BroadbandDeviceMutationsSetPortForwardingRulesArgs = {
  reference: Scalars['String']['input'];
  rules: Array<BroadbandPortForwardingRuleInput>;
};

export type BroadbandDeviceGroupMutations = {
  __typename?: 'BroadbandDeviceGroupMutations';
  edit?: Maybe<BroadbandDeviceGroup>;
  delete?: Maybe<Array<BroadbandDeviceGroup>>;
  /** Removes the devices from their previous profile. */
  addDevices?: Maybe<BroadbandDeviceGroup>;
  removeDevices?: Maybe<BroadbandDeviceGroup>;
  pause?: Maybe<BroadbandPause>;
  unpause?: Maybe<BroadbandDeviceGroup>;
  /** Ends the current downtime. The schedule starts again at its next time. */
  wakeup?: Maybe<BroadbandDeviceGroup>;
  createSchedule?: Maybe<Array<BroadbandDowntimeSchedule>>;
  schedules?: Maybe<BroadbandDowntimeScheduleMutations>;
};


export type BroadbandDeviceGroupMutationsEditArgs = {
  updatedGroup: BroadbandDeviceGroupInput;
};


export type BroadbandDeviceGroupMutationsDeleteArgs = {
  references?: InputMaybe<Array<Scalars['String']['input']>>;
};


export type BroadbandDeviceGroupMutationsAddDevicesArgs = {
  reference: Scalars['String']['input'];
  deviceReferences?: InputMaybe<Array<Scalars['String']['input']>>;
};


export type BroadbandDeviceGroupMutationsRemoveDevicesArgs = {
  reference: Scalars['String']['input'];
  deviceReferences?: InputMaybe<Array<Scalars['String']['input']>>;
};


export type BroadbandDeviceGroupMutationsPauseArgs = {
  reference: Scalars['String']['input'];
  duration?: InputMaybe<Scalars['String']['input']>;
};


export type BroadbandDeviceGroupMutationsUnpauseArgs = {
  reference: Scalars['String']['input'];
};


export type BroadbandDeviceGroupMutationsWakeupArgs = {
  groupReference: Scalars['String']['input'];
};


export type BroadbandDeviceGroupMutationsCreateScheduleArgs = {
  reference: Scalars['String']['input'];
  schedules: Array<BroadbandDowntimeScheduleInput>;
};

export type BroadbandDowntimeScheduleMutations = {
  __typename?: 'BroadbandDowntimeScheduleMutations';
  edit?: Maybe<BroadbandDowntimeSchedule>;
  delete?: Maybe<Scalars['Boolean']['output']>;
};


export type BroadbandDowntimeScheduleMutationsEditArgs = {
  scheduleReference: Scalars['String']['input'];
  groupReference: Scalars['String']['input'];
  newSchedule: BroadbandDowntimeScheduleInput;
};


export type BroadbandDowntimeScheduleMutationsDeleteArgs = {
  references: Array<Scalars['String']['input']>;
};

export type BroadbandWirelessConfigurationMutations = {
  __typename?: 'BroadbandWirelessConfigurationMutations';
  /** Returns the configurations of all bands. */
  edit?: Maybe<Array<BroadbandWirelessConfiguration>>;
};


export type BroadbandWirelessConfigurationMutationsEditArgs = {
  newConfig: Array<BroadbandWirelessConfigurationInput>;
};

export type BroadbandDmzMutations = {
  __typename?: 'BroadbandDmzMutations';
  toggleBroadbandDMZ?: Maybe<BroadbandDmz>;
};


export type BroadbandDmzMutationsToggleBroadbandDmzArgs = {
  isEnabled: Scalars['Boolean']['input'];
  ipAddress?: InputMaybe<Scalars['String']['input']>;
};

export type BroadbandDeviceGroupInput = {
  reference: Scalars['String']['input'];
  name?: InputMaybe<Scalars['String']['input']>;
  icon?: InputMaybe<BroadbandIconInput>;
};

export type BroadbandIconInput = {
  iconReference: BroadbandIconType;
};

export type BroadbandDowntimeScheduleInput = {
  icon: BroadbandIconInput;
  days: Array<Day>;
  name: Scalars['String']['input'];
  timeOfDayPeriod: BroadbandTimeOfDayPeriodInput;
};

export type BroadbandTimeOfDayPeriodInput = {
  start: BroadbandTimeOfDayInput;
  end: BroadbandTimeOfDayInput;
};

export type BroadbandTimeOfDayInput = {
  hour: Scalars['Int']['input'];
  minute: Scalars['Int']['input'];
};

export type BroadbandWirelessConfigurationInput = {
  band: WirelessBand;
  ssid: Scalars['String']['input'];
  password: Scalars['String']['input'];
  securityLevel: BroadbandWirelessSecurityLevel;
  isEnabled: Scalars['Boolean']['input'];
  isBroadcastingEnabled: Scalars['Boolean']['input'];
};

export type BroadbandPortForwardingRuleInput = {
  startPort: Scalars['Int']['input'];
  endPort: Scalars['Int']['input'];
  protocol: BroadbandPortForwardingProtocol;
};

export type PredictedBill = {
  __typename?: 'PredictedBill';
  /** A date, such as 2026-03-30, on which the allowances are renewed. */
  fromDate?: Maybe<Scalars['String']['output']>;
  toDate?: Maybe<Scalars['String']['output']>;
};

export type Mobile = {
  __typename?: 'Mobile';
  /** Null if the plans could not be read. An empty list means that there are none. */
  plans?: Maybe<Array<Maybe<MobilePlan>>>;
  devices?: Maybe<Array<Maybe<MobileDevice>>>;
  account?: Maybe<MobileAccount>;
};


export type MobilePlansArgs = {
  status?: InputMaybe<Array<MobilePrimaryStatus>>;
  id?: InputMaybe<Scalars['String']['input']>;
};


export type MobileDevicesArgs = {
  status?: InputMaybe<Array<MobileDevicePrimaryStatus>>;
};

export type MobilePlan = {
  __typename?: 'MobilePlan';
  /** The id of the service instance. */
  id?: Maybe<Scalars['String']['output']>;
  status?: Maybe<MobilePlanStatus>;
  friendlyName?: Maybe<Scalars['String']['output']>;
  phoneNumber?: Maybe<Scalars['String']['output']>;
  /** The SIM that the plan currently uses. */
  sim?: Maybe<MobileSim>;
  /** A new SIM that has not been installed yet. */
  availableSim?: Maybe<MobileSim>;
  dataPlans?: Maybe<Array<MobileDataPlan>>;
  usage?: Maybe<MobileUsage>;
};

export type MobilePlanStatus = {
  __typename?: 'MobilePlanStatus';
  primary?: Maybe<MobilePrimaryStatus>;
};

export type MobileSim = {
  __typename?: 'MobileSim';
  type?: Maybe<SimType>;
  fulfilmentMethod?: Maybe<ESimFulfilmentMethod>;
  /** For example AVAILABLE_FOR_INSTALLATION. */
  status?: Maybe<Scalars['String']['output']>;
  fulfilmentDate?: Maybe<Scalars['String']['output']>;
  smdpHostAddress?: Maybe<Scalars['String']['output']>;
  matchingId?: Maybe<Scalars['String']['output']>;
  /** The text of the QR code, which begins with "LPA:". Null until the code is ready, which can take a while. */
  qrCode?: Maybe<Scalars['String']['output']>;
};

export type MobileDataPlan = {
  __typename?: 'MobileDataPlan';
  status?: Maybe<MobilePlanStatus>;
  /** An amount, or "Unlimited". */
  baseAllowance?: Maybe<Scalars['String']['output']>;
  /** Includes the data that was added from the Stashpot this month. */
  totalAllowance?: Maybe<Scalars['String']['output']>;
};

export type MobileUsage = {
  __typename?: 'MobileUsage';
  data?: Maybe<Array<MobileDataUsage>>;
};

export type MobileDataUsage = {
  __typename?: 'MobileDataUsage';
  percentageRemaining?: Maybe<Scalars['Float']['output']>;
  percentageUsed?: Maybe<Scalars['Float']['output']>;
  remaining?: Maybe<Scalars['String']['output']>;
};

export type MobileDevice = {
  __typename?: 'MobileDevice';
  /** The id of the handset's product in the portfolio. */
  id?: Maybe<Scalars['String']['output']>;
  status?: Maybe<MobileDeviceStatus>;
  characteristics?: Maybe<MobileDeviceCharacteristics>;
};

export type MobileDeviceStatus = {
  __typename?: 'MobileDeviceStatus';
  primary?: Maybe<MobileDevicePrimaryStatus>;
};

export type MobileDeviceCharacteristics = {
  __typename?: 'MobileDeviceCharacteristics';
  manufacturer?: Maybe<Scalars['String']['output']>;
  model?: Maybe<Scalars['String']['output']>;
};

export type CustomerMobile = {
  __typename?: 'CustomerMobile';
  handsets?: Maybe<Array<Maybe<CustomerHandset>>>;
};

export type CustomerHandset = {
  __typename?: 'CustomerHandset';
  portfolioProductId?: Maybe<Scalars['String']['output']>;
  swapEligible?: Maybe<Scalars['Boolean']['output']>;
};

export type MobileAccount = {
  __typename?: 'MobileAccount';
  stashpot?: Maybe<MobileStashpot>;
};

export type MobileStashpot = {
  __typename?: 'MobileStashpot';
  hasEnoughDataToRoll?: Maybe<Scalars['Boolean']['output']>;
  currentBalance?: Maybe<Scalars['String']['output']>;
  rollOptions?: Maybe<MobileStashpotRollOptions>;
};

export type MobileStashpotRollOptions = {
  __typename?: 'MobileStashpotRollOptions';
  /** The ids of the plans that can receive data. */
  eligiblePlans?: Maybe<Array<Scalars['String']['output']>>;
  availableIncrements?: Maybe<Array<Maybe<Scalars['String']['output']>>>;
};

export type BillingAccountStashpot = {
  __typename?: 'BillingAccountStashpot';
  transactionHistory?: Maybe<StashpotTransactionHistory>;
};

export type StashpotTransactionHistory = {
  __typename?: 'StashpotTransactionHistory';
  closingBalanceValue?: Maybe<Scalars['Float']['output']>;
  /** Newest first. */
  transactions?: Maybe<Array<Maybe<StashpotTransaction>>>;
};


export type StashpotTransactionHistoryClosingBalanceValueArgs = {
  unit?: InputMaybe<DataUnit>;
  decimalPlaces?: InputMaybe<Scalars['Int']['input']>;
};

export type StashpotTransaction = {
  __typename?: 'StashpotTransaction';
  serviceInstanceId?: Maybe<Scalars['String']['output']>;
  /** A date without a time. */
  date?: Maybe<Scalars['String']['output']>;
  activityType?: Maybe<MobileStashpotActivityType>;
  /** Negative if data was taken out. */
  data?: Maybe<Scalars['Float']['output']>;
  newBalanceValue?: Maybe<Scalars['Float']['output']>;
};


export type StashpotTransactionDataArgs = {
  unit?: InputMaybe<DataUnit>;
  decimalPlaces?: InputMaybe<Scalars['Int']['input']>;
};


export type StashpotTransactionNewBalanceValueArgs = {
  unit?: InputMaybe<DataUnit>;
  decimalPlaces?: InputMaybe<Scalars['Int']['input']>;
};

export type MobileMutations = {
  __typename?: 'MobileMutations';
  account?: Maybe<MobileAccountMutations>;
};

export type MobileAccountMutations = {
  __typename?: 'MobileAccountMutations';
  stashpot?: Maybe<MobileStashpotMutations>;
};

export type MobileStashpotMutations = {
  __typename?: 'MobileStashpotMutations';
  rollDataToPlan?: Maybe<RollDataResult>;
};


export type MobileStashpotMutationsRollDataToPlanArgs = {
  id: Scalars['String']['input'];
  amount: Scalars['String']['input'];
};

export type RollDataResult = {
  __typename?: 'RollDataResult';
  success?: Maybe<Scalars['Boolean']['output']>;
};

export const DataUnit = {
  Gb: 'GB',
  Mb: 'MB'
} as const;

export type DataUnit = typeof DataUnit[keyof typeof DataUnit];
export const MobileStashpotActivityType = {
  Reward: 'REWARD',
  RolledToPlan: 'ROLLED_TO_PLAN',
  Saved: 'SAVED'
} as const;

export type MobileStashpotActivityType = typeof MobileStashpotActivityType[keyof typeof MobileStashpotActivityType];
export type PersonalisationInput = {
  reference: Scalars['String']['input'];
};

export type Personalisation = {
  __typename?: 'Personalisation';
  reference?: Maybe<Scalars['String']['output']>;
  /** For a hero: "static:" or "video:", followed by the key of a section. */
  experience?: Maybe<Scalars['String']['output']>;
};
