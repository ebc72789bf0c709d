import { CommonActions, useNavigation } from '@react-navigation/native';
import { useAirshipContext } from 'core/push/useAirshipContext';
import { getSignInSignal } from 'core/session/currentSignIn';
import { describeFailure } from 'helpers/describeFailure';
import { logError } from 'helpers/logError';
import { ScreenNames } from 'helpers/screens';
import { push } from 'platform/push';
import { useEffect, useEffectEvent } from 'react';
import { getMessageRoutes } from './getMessageRoutes';
import { pushCleanUp } from './pushCleanUp';

/**
 * Opens the customer's messages when the push service requests it. A request that arrived before the
 * sign-in, or while a gate was closed, is carried out first.
 */
export function useAirshipMessageDeeplinkListener() {
  const navigation = useNavigation();
  const { takeMessageId } = useAirshipContext();

  const openMessage = useEffectEvent(async () => {
    const messageId = takeMessageId();
    if (!messageId) return;
    const signIn = getSignInSignal();
    try {
      await pushCleanUp.settle();
      const message = (await push.getMessages()).find(({ id }) => id === messageId);
      if (signIn.aborted) return;
      // Without their key, the tabs would start anew, and lose what the customer has left there.
      const { routes = [] } = navigation.getState() ?? {};
      const tabs = routes.find(({ name }) => name === ScreenNames.TAB_NAVIGATOR);
      navigation.dispatch(CommonActions.reset(getMessageRoutes(message, tabs)));
    } catch (failure) {
      logError('UrbanAirship error, failed to open a message:', describeFailure(failure));
    }
  });

  useEffect(() => {
    openMessage();
    return push.subscribe('displayMessageCenter', () => openMessage());
  }, []);
}
