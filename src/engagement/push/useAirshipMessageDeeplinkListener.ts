import { CommonActions, useNavigation } from '@react-navigation/native';
import { rememberSignIn } from 'core/session/signInNumber';
import { describeFailure } from 'helpers/describeFailure';
import { logError } from 'helpers/logError';
import { push } from 'platform/push';
import { useEffect } from 'react';
import { getMessageRoutes } from './getMessageRoutes';
import { pushCleanUp } from './pushCleanUp';

/** Opens the customer's messages when the push service requests it. */
export function useAirshipMessageDeeplinkListener() {
  const navigation = useNavigation();

  useEffect(
    () =>
      push.subscribe('displayMessageCenter', async ({ messageId }) => {
        if (!messageId) return;
        const isSameSignIn = rememberSignIn();
        try {
          await pushCleanUp.settle();
          const message = (await push.getMessages()).find(({ id }) => id === messageId);
          if (isSameSignIn()) navigation.dispatch(CommonActions.reset(getMessageRoutes(message)));
        } catch (failure) {
          logError('UrbanAirship error, failed to open a message:', describeFailure(failure));
        }
      }),
    [navigation],
  );
}
