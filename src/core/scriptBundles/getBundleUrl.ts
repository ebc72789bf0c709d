import { isInProductionEnvironment, KovaEnvironmentVariables } from 'config/settings';
import { device } from 'platform/device';

/** Where the scripts of a pull request lie. They will be run, so whatever is doubtful is refused. */
export function getBundleUrl(prNumber: string): string {
  if (isInProductionEnvironment()) throw new Error('Production builds run only their own scripts');
  if (!/^\d+$/.test(prNumber)) throw new Error('A pull-request number has only digits');

  const service = KovaEnvironmentVariables.getValue('KOVA_ARTIFACT_SERVICE_URL');
  if (!service?.startsWith('https://'))
    throw new Error('The artifact service needs an https address');

  return `${service}/script-bundle?${new URLSearchParams({ platform: device.os, pr: prNumber })}`;
}
