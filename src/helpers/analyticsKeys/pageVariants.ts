/**
 * The key prefixes of groups of content pages.
 *
 * @reserved Agreed with the operator, but not used yet.
 */
export const SupportedPageVariantsPrefixes = {
  CUSTOMER_GUIDANCE: 'zuviz3.customerGuidance',
  CUSTOMER_GUIDANCE_DEPRECATED: 'customerGuidance.modal',
  CUSTOMER_PRODUCTS: 'zuviz3.customerProducts',
  PARTY_ID_ACCOUNT_LINKING: 'zuviz3.partyIdAccountLinking',
  VIP_ONBORDING: 'zuviz3.vip.onboarding',
  TALLIS_ONBOARDING: 'zuviz3.tallisOnboarding.modal',
} as const;
