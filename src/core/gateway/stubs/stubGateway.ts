import { isDebugEnabled, KovaEnvironmentVariables } from 'config/settings';
import { isDefined } from 'helpers/values';
import { storage } from 'platform/storage';
import type { HeaderMap } from '../headers';

/**
 * Developers can connect the app to a stub gateway, and choose which sample customer it returns.
 */
export const STUBBED_STORAGE_KEY_PERSONA_ID = 'STUBBED_PERSONA_ID';
export const DEFAULT_PERSONA_ID = 'uojJsbaTrzPtvu';

const { getValue } = KovaEnvironmentVariables;

export const getIsStubbedVantor = () =>
  isDebugEnabled() && getValue('VANTOR_API_URL') === getValue('STUBBED_VANTOR_API_URL');

export async function getGatewayHeadersForStubbedVantor({
  gsmSessionId,
}: {
  gsmSessionId?: string;
}): Promise<HeaderMap> {
  const personaId = await storage.getItem(STUBBED_STORAGE_KEY_PERSONA_ID);
  return {
    ...(isDefined(gsmSessionId) && { Cookie: `__Borvyb-ceubMKnyvhm=${gsmSessionId}` }),
    'Content-Type': 'application/json',
    authorization: `Bearer ${getValue('STUBBED_IDENTITY_ACCESS_TOKEN')}`,
    'X-API-TOKEN': getValue('VANTOR_API_TOKEN'),
    'x-orvo-call-id': personaId ?? DEFAULT_PERSONA_ID,
  };
}
