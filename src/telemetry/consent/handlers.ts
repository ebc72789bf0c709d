import type { DataLayer } from 'core/dataLayer/useDataLayer';
import type { AppDispatch } from 'core/store';
import { updateConsent } from 'core/store/userSlice';
import { UserConsentTypes } from 'helpers/consents';
import { EventError } from 'helpers/events';
import { noop } from 'helpers/values';
import type { ConsentManager, ConsentUserData } from 'platform/consent/port';
import { linkService } from 'platform/linkService';
import { readConsents } from './readConsents';

function describe(error: unknown) {
  if (error instanceof Error) return error.message;
  if (typeof error === 'string') return error;
  if (typeof error === 'object' && error) return JSON.stringify(error);
  return 'Unknown error sourcepoint error';
}

export const handleSourcepointError = (error: unknown, emitEvent: DataLayer['emitEvent']) =>
  emitEvent(EventError.APP_SOURCEPOINT_ERROR, 'hook.useSourcePoint', { message: describe(error) });

/**
 * Applies the choice that the consent service has stored. If the choice cannot be read, no consent
 * changes.
 */
export function handleSourcepointFinishedEvent(
  enableAnalytics: (optIn: boolean) => void,
  dispatch: AppDispatch,
  emitEvent: DataLayer['emitEvent'],
  manager?: Pick<ConsentManager, 'getUserData'>,
) {
  function apply(userData?: ConsentUserData) {
    const consents = readConsents(userData);
    enableAnalytics(consents[UserConsentTypes.AdobeAnalytics] === true);
    linkService.setTracking(consents[UserConsentTypes.Branch] === true);
    dispatch(updateConsent(consents));
  }

  try {
    if (!manager) throw new Error('Consent manager is not defined');
    manager.getUserData().then(apply, noop);
  } catch (error) {
    handleSourcepointError(error, emitEvent);
  }
}
