import { KovaEnvironmentVariables } from 'config/settings';
import { sendForCustomer } from 'core/session/sendForCustomer';
import { getSignIn } from 'core/session/signInNumber';
import { useAppSelector } from 'core/store';
import { createHttpClient } from 'platform/http';
import { getBlockingTimeout } from './timeouts';

/**
 * Returns a function that sends requests to the insurer's service, with the customer's access token
 * but without the gateway's headers.
 */
export function useOrvoProtectRequest<Data, Variables>(query: string) {
  const token = useAppSelector(({ auth }) => auth.oAuth2Tokens?.accessToken);
  const signIn = getSignIn();

  return async (variables?: Variables): Promise<Data> => {
    const client = createHttpClient({
      headers: token ? { Authorization: `Bearer ${token}` } : {},
      timeout: getBlockingTimeout(),
    });
    const url = KovaEnvironmentVariables.getValue('ORVO_PROTECT_API_URL') ?? '';
    const response = await sendForCustomer(
      (signal) => client.post(url, { query, variables }, { signal }),
      signIn,
    );
    // The query cache treats undefined as an error.
    return response.data?.data ?? null;
  };
}
