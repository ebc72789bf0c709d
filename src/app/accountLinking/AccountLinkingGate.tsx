import { useNavigation } from '@react-navigation/native';
import { hasKexActions } from 'core/session/pendingActions';
import { DISMISSED_PARTY_ID_ACCOUNT_LINKING_FLOW } from 'core/session/userStorageKeys';
import { useStorage } from 'core/storage/useStorage';
import { useAppSelector } from 'core/store';
import { hubs, UNTITLED_ANALYTICS_ELEMENT } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { isDefined, isTrue, noop } from 'helpers/values';
import {
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useEffectEvent,
} from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { useAuthFlow } from 'telemetry/authFlow/useAuthFlow';
import { IsLookingUpPartyId } from './useLookUpPartyId';

const flow = ScreenNames.PARTY_ID_ACCOUNT_LINKING_NAVIGATOR;

/** Stores the dismissal through the gate, which so knows of it at once. */
export const SetLinkingDismissed = createContext<(isDismissed: boolean) => void>(noop);

/** Invites a customer without a party id to link their account, above the stack inside it. */
export function AccountLinkingGate({ children }: PropsWithChildren) {
  const navigation = useNavigation();
  const { trackHub } = useAnalytics();
  const accessToken = useAppSelector(({ auth }) => auth.oAuth2Tokens?.accessToken);
  const partyId = useAppSelector(({ auth }) => auth.tokens?.partyID);
  const isLookingUp = useContext(IsLookingUpPartyId);
  const [isDismissed, setIsDismissed] = useStorage<boolean>(
    DISMISSED_PARTY_ID_ACCOUNT_LINKING_FLOW,
    false,
    true,
  );
  const actions = useAuthFlow().fetchPrimeActions.data?.identity?.primeAuthorization?.actions;

  const isUnlinked = !isDefined(partyId) && !isLookingUp;
  const isWilling = isDefined(isDismissed) && !isTrue(isDismissed);
  const isVerified = isDefined(actions) && !hasKexActions(actions);
  const isDue = isUnlinked && isWilling && isVerified;

  const invite = useEffectEvent(() => {
    if (navigation.getState()?.routes.some(({ name }) => name === flow)) return;
    trackHub(hubs.onboarding, UNTITLED_ANALYTICS_ELEMENT);
    navigation.navigate(flow, { screen: ScreenNames.PARTY_ID_ACCOUNT_LINKING_SETUP_MODAL });
  });
  // Who only closes the invitation is asked again with their next token.
  useEffect(() => {
    if (isDue && isDefined(accessToken)) invite();
  }, [isDue, accessToken]);

  return <SetLinkingDismissed value={setIsDismissed}>{children}</SetLinkingDismissed>;
}
