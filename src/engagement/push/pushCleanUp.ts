import { describeFailure } from 'helpers/describeFailure';
import { logError } from 'helpers/logError';
import { push } from 'platform/push';
import { createCleanUp } from '../createCleanUp';

/** The tag group through which messages about a billing account reach the customer's devices. */
export const AIRSHIP_TRANSCOMMS_TAG = 'transcomms';

export const pushCleanUp = createCleanUp('push_clean_up_owed', () =>
  Promise.all([push.resetContact(), push.setTags(AIRSHIP_TRANSCOMMS_TAG, [])]),
);

export const logCleanUpFailure = (failure: unknown) =>
  logError('UrbanAirship error, failed to forget the customer:', describeFailure(failure));

/** Removes the last customer's contact and tags from this device. */
export const resetPushContact = () => void pushCleanUp.run().catch(logCleanUpFailure);
