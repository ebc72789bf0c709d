/** Keys in unencrypted storage for what the signed-in customer has seen and chosen. */
export const EMAIL_ALIAS_MISMATCH_SHOWN = 'email_alias_mismatch_shown';
export const PUSH_NOTIFICATIONS_PROMPTED = 'push_notifications_prompted';
export const PUSH_NOTIFICATIONS_SKIPPED = 'push_notifications_skipped';
export const DISMISSED_PARTY_ID_ACCOUNT_LINKING_FLOW = 'dismissed_party_id_account_linking_flow';
export const SENT_CHANGES = 'sent_changes';
