import { KovaEnvironmentVariables } from 'config/settings';
import { useAppSelector } from 'core/store';
import { createHttpClient } from 'platform/http';

/** Asks the insurer's service. It is given the customer's token, and none of the gateway's headers. */
export function useOrvoProtectRequest<Data, Variables>(query: string) {
  const token = useAppSelector(({ auth }) => auth.oAuth2Tokens?.accessToken);

  return async (variables?: Variables): Promise<Data> => {
    const client = createHttpClient({ headers: token ? { Authorization: `Bearer ${token}` } : {} });
    const url = KovaEnvironmentVariables.getValue('ORVO_PROTECT_API_URL') ?? '';
    const response = await client.post(url, { query, variables });
    // The cache would take `undefined` for a failure.
    return response.data?.data ?? null;
  };
}
