import { describeFailure } from 'helpers/describeFailure';
import { logError } from 'helpers/logError';
import { push } from 'platform/push';
import { createCleanUp } from '../createCleanUp';

/** The group of the tags by which messages about a billing account find their devices. */
export const AIRSHIP_TRANSCOMMS_TAG = 'transcomms';

export const pushCleanUp = createCleanUp('push_clean_up_owed', () =>
  Promise.all([push.resetContact(), push.setTags(AIRSHIP_TRANSCOMMS_TAG, [])]),
);

export const logCleanUpFailure = (failure: unknown) =>
  logError('UrbanAirship error, failed to forget the customer:', describeFailure(failure));

/** Takes the last customer's contact and tags off this device. */
export const resetPushContact = () => void pushCleanUp.run().catch(logCleanUpFailure);
