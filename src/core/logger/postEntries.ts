import { convertErrorToString } from 'helpers/describeFailure';
import { logError } from 'helpers/logError';
import { buildSettings } from 'platform/buildSettings';

/** Without a timeout, Android would keep the connection open forever. */
const TIMEOUT = 30_000;

/** Sends a batch of log entries. Returns false if the request fails. */
export async function postEntries(entries: readonly string[]): Promise<boolean> {
  const { QELM_LOGGER_API_ENDPOINT: url = '', QELM_LOGGER_API_TOKEN: token = '' } = buildSettings;
  try {
    const { ok, status } = await fetch(url, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', 'x-api-token': token },
      body: `[${entries.join()}]`,
      signal: AbortSignal.timeout(TIMEOUT),
    });
    if (!ok) logError('Error posting log: ', { status, url });
    return ok;
  } catch (failure) {
    logError('Error posting log: ', { url, message: convertErrorToString(failure) });
    return false;
  }
}
