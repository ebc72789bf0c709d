import { isInProductionEnvironment, KovaEnvironmentVariables } from 'config/settings';
import { device } from 'platform/device';

/**
 * Returns the address of a pull request's script bundle. The app will run these scripts, so this
 * function rejects any input that it does not expect.
 */
export function getBundleUrl(prNumber: string): string {
  if (isInProductionEnvironment()) throw new Error('Production builds run only their own scripts');
  if (!/^\d+$/.test(prNumber)) throw new Error('A pull-request number has only digits');

  const service = KovaEnvironmentVariables.getValue('KOVA_ARTIFACT_SERVICE_URL');
  if (!service?.startsWith('https://'))
    throw new Error('The artifact service needs an https address');

  return `${service}/script-bundle?${new URLSearchParams({ platform: device.os, pr: prNumber })}`;
}
