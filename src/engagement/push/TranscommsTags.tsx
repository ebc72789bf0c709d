import { KovaEnvironmentVariables } from 'config/settings';
import { selectBillingAccountNumbers } from 'core/customer/selectors';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { getSignInSignal } from 'core/session/currentSignIn';
import { useAppSelector } from 'core/store';
import type { ProfileTokens } from 'core/store/authSlice';
import { isNotEmpty, noop } from 'helpers/values';
import { digest } from 'platform/digest';
import { push } from 'platform/push';
import { useLayoutEffect } from 'react';
import { AIRSHIP_TRANSCOMMS_TAG, pushCleanUp } from './pushCleanUp';

async function tagDevice({ airshipUserId, partyID }: ProfileTokens, accountNumbers: string[]) {
  const signIn = getSignInSignal();
  await pushCleanUp.settle();
  if (airshipUserId && !signIn.aborted) await push.identify(airshipUserId).catch(noop);
  if (!partyID || accountNumbers.length === 0) return;

  const key = KovaEnvironmentVariables.getValue('TRANSCOMMS_HASH_KEY') ?? '';
  const tags = await Promise.all(
    accountNumbers.map((number) => digest.hmacMd5(partyID + number, key)),
  );
  if (!signIn.aborted) await push.addTags(AIRSHIP_TRANSCOMMS_TAG, tags);
}

function Tagging() {
  const tokens = useAppSelector(({ auth }) => auth.tokens);
  const { data: numbers } = useUserProfileQuery(
    {},
    { select: selectBillingAccountNumbers, refetchOnMount: false },
  );

  // Runs as a layout effect. A normal effect could run after a sign-out, with the old customer's
  // tokens.
  useLayoutEffect(() => {
    if (tokens && numbers) tagDevice(tokens, numbers.filter(isNotEmpty)).catch(noop);
  }, [tokens, numbers]);

  return null;
}

/**
 * Registers the customer and their accounts with the push service for this device. Renders nothing.
 */
export const TranscommsTags = () => (push.isAvailable() ? <Tagging /> : null);
