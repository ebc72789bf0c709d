import { useQueryClient } from '@tanstack/react-query';
import { useOAuth2 } from 'core/session/useOAuth2';
import { REFRESH_INTERVAL_TIME, REFRESH_MINIMUM_TIME } from 'core/signIn/createSession';
import { useAppDispatch, useAppSelector } from 'core/store';
import { Button } from 'design/buttons';
import { Text } from 'design/text';
import { View } from 'react-native';
import { DebugPage } from '../shared/DebugPage';
import { FactList } from '../shared/FactList';
import { inMinutes, sessionTricks } from './sessionTricks';
import { useTimeRemaining } from './useTimeRemaining';

const mask = (token?: string | null) => (token ? `...${token.slice(-20)}` : 'Not set');

/** Shows the state of the session, with buttons that break it. */
export function DebugOAuth2Screen() {
  const { tokens, oAuth2Tokens, revocationFailedOAuth2Tokens } = useAppSelector(({ auth }) => auth);
  const remaining = useTimeRemaining(oAuth2Tokens?.accessTokenExpirationDate);
  const { refresh } = useOAuth2();
  const tools = { refresh, dispatch: useAppDispatch(), queryClient: useQueryClient() };

  return (
    <DebugPage title="Debug OAuth2">
      <FactList
        facts={[
          [
            'Pending revocation tokens',
            revocationFailedOAuth2Tokens?.map(mask).join(', ') || 'None',
          ],
          ['Time between expiry checks', inMinutes(REFRESH_INTERVAL_TIME)],
          ['Minimum token life', inMinutes(REFRESH_MINIMUM_TIME)],
          ['Legacy token', mask(tokens?.oauth)],
          ['Refresh token', mask(oAuth2Tokens?.refreshToken)],
          ['Access token', mask(oAuth2Tokens?.accessToken)],
          ['Access token expiration', oAuth2Tokens?.accessTokenExpirationDate],
          ['Access token time remaining', remaining],
        ]}
      />
      {sessionTricks.map(({ play, help, ...button }) => (
        <View key={button.testID}>
          <Button {...button} type="secondary" onPress={() => play(tools)} />
          {help !== undefined && (
            <Text type="body3" center>
              {help}
            </Text>
          )}
        </View>
      ))}
    </DebugPage>
  );
}
