import { useNavigation } from '@react-navigation/native';
import { selectPodByKey } from 'content/page';
import { useContentStackPageVariant } from 'content/queries';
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
import { hasKexActions } from '../gates/onboarding/pendingActions';
import { INVITATION, LINKING_PAGE } from './linkingSuccess';
import { IsLookingUpPartyId } from './useLookUpPartyId';

const flow = ScreenNames.PARTY_ID_ACCOUNT_LINKING_NAVIGATOR;

/**
 * Stores whether the customer has dismissed the invitation. The gate provides this function, so
 * that its own state is updated too.
 */
export const SetLinkingDismissed = createContext<(isDismissed: boolean) => void>(noop);

/**
 * Invites customers without a party id to link their account. The invitation opens above the
 * current screen, unless editors have not published it.
 */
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
  const isNotDismissed = isDefined(isDismissed) && !isTrue(isDismissed);
  const isVerified = isDefined(actions) && !hasKexActions(actions);
  const isDue = isUnlinked && isNotDismissed && isVerified;
  const page = useContentStackPageVariant(LINKING_PAGE, { enabled: isDue });
  const isReady = isDue && !!selectPodByKey(page.data, LINKING_PAGE + INVITATION);

  const invite = useEffectEvent(() => {
    if (navigation.getState()?.routes.some(({ name }) => name === flow)) return;
    trackHub(hubs.onboarding, UNTITLED_ANALYTICS_ELEMENT);
    navigation.navigate(flow, { screen: ScreenNames.PARTY_ID_ACCOUNT_LINKING_SETUP_MODAL });
  });
  // A customer who closes the invitation without dismissing it sees it again with the next access
  // token.
  useEffect(() => {
    if (isReady && isDefined(accessToken)) invite();
  }, [isReady, accessToken]);

  return <SetLinkingDismissed value={setIsDismissed}>{children}</SetLinkingDismissed>;
}
