import { describeFailure } from 'helpers/describeFailure';
import { logError } from 'helpers/logError';
import { push } from 'platform/push';

/** Starts the push service in the background; the app does not wait for it. */
export function initialiseUrbanAirship() {
  push.start().catch((failure) => logError('No push messages: ', describeFailure(failure)));
}
