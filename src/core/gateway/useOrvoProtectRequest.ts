import { KovaEnvironmentVariables } from 'config/settings';
import { sendForCustomer } from 'core/session/sendForCustomer';
import type { RootState } from 'core/store';
import { createHttpClient } from 'platform/http';
import { useStore } from 'react-redux';
import { getBlockingTimeout } from './timeouts';
import { useSignInSignal } from './useSignInSignal';

/**
 * Returns a function that sends requests to the insurer's service, with the customer's access token
 * but without the gateway's headers.
 */
export function useOrvoProtectRequest<Data, Variables>(query: string) {
  const { getState } = useStore<RootState>();
  const signIn = useSignInSignal();

  return async (variables?: Variables): Promise<Data> => {
    const token = getState().auth.oAuth2Tokens?.accessToken;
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
