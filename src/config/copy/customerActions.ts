export const customerActions = {
  ids: {
    CREDIT_AGREEMENT: 'CREDIT_AGREEMENT',
    TRIPLE_PLAY_RECONTRACTING: 'tripleplay-recontracting',
  },
  webviewEvents: {
    CCA_FAIL: 'orvo.hook.web.onboarding.credit.agreement.completed.failure',
    CCA_SUCCESS: 'orvo.hook.web.onboarding.credit.agreement.completed.success',
    ONBOARDING_COMPLETE: 'orvo.hook.web.onboarding.complete',
  },
} as const;

/** Offers that the personalisation service can select for a customer. */
export const mBoxValues = { TRIPLE_PLAY_END_OF_CONTRACT: 'tp_eoc' } as const;
