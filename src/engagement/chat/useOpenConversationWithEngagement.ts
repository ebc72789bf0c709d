import { useNavigation } from '@react-navigation/native';
import { useMutation } from '@tanstack/react-query';
import { selectCustomer } from 'core/customer/selectors';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { getSignInSignal } from 'core/session/currentSignIn';
import { useReplaceExpiredToken } from 'core/signIn/useReplaceExpiredToken';
import type { RootState } from 'core/store';
import { setProfileId } from 'core/store/authSlice';
import { setUnreadMessagesCount } from 'core/store/uiSlice';
import { EventAction, EventError } from 'helpers/events';
import { ScreenNames } from 'helpers/screens';
import { chat } from 'platform/chat';
import { useStore } from 'react-redux';
import { getConsumerID, setLivePersonAuthToken } from './authentication';
import { emitFailure } from './emitFailure';
import { useLivePerson } from './useLivePerson';

const location = 'hook.useOpenConversationWithEngagement';

/**
 * Every conversation opens through this mutation. It never rejects: failures are reported as
 * events.
 */
export function useOpenConversationWithEngagement() {
  const store = useStore<RootState>();
  const { emitEvent } = useDataLayer();
  const { initialized } = useLivePerson();
  const { navigate } = useNavigation();
  const replaceExpiredToken = useReplaceExpiredToken();
  // Only reads the cached profile, because the tabs already fetch it.
  const { data: customer } = useUserProfileQuery({}, { select: selectCustomer, enabled: false });

  async function open({ entryPoint }: { entryPoint: string }) {
    const signIn = getSignInSignal();
    // The customer may have just returned to the app after a long time.
    await replaceExpiredToken();
    if (signIn.aborted) return;
    const { oAuth2Tokens, profileId } = store.getState().auth;
    const { accessToken: token, idToken } = oAuth2Tokens ?? {};
    const firstname = customer?.firstName;
    if (!initialized || !token || !firstname) {
      return emitEvent(EventError.LP_OPEN_CONV_WITH_ENGAGEMENT_CANNOT_RUN, location, {
        initialized,
        hasOauthToken: Boolean(token),
        hasFirstname: Boolean(firstname),
        entryPoint,
      });
    }

    emitEvent(EventAction.LP_OPEN_CONV_WITH_ENGAGEMENT_START, location, { entryPoint });
    if (!(await setLivePersonAuthToken({ token, idToken }, emitEvent))) return;
    const consumerID = await getConsumerID(profileId, token, emitEvent);
    if (!consumerID) return;
    if (!profileId) store.dispatch(setProfileId(consumerID));

    try {
      await chat.openConversationWithEngagement({
        consumerID,
        engagementAttributes: [{ type: 'personal', personal: { firstname } }],
        entryPoints: [`sec://${entryPoint}`],
      });
      if (!signIn.aborted) {
        // The unread count is normally updated when a screen gains focus. The chat library's own
        // window takes no focus from the app's screens, so they do not regain it when the window
        // closes.
        store.dispatch(setUnreadMessagesCount(0));
        if (chat.window.getShown()) navigate(ScreenNames.CHAT_WINDOW, undefined, { pop: true });
      }
      emitEvent(EventAction.LP_OPEN_CONV_WITH_ENGAGEMENT_SUCCESS, location, { entryPoint });
    } catch (failure) {
      const action = EventError.LP_OPEN_CONV_WITH_ENGAGEMENT_ERROR;
      emitFailure(emitEvent, action, location, { entryPoint })(failure);
    }
  }

  // By default, React Query would pause the mutation while offline, and open the window whenever
  // the network returns.
  return useMutation({ mutationFn: open, networkMode: 'always' });
}
