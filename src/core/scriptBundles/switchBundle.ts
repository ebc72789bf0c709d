import { alerts } from 'config/copy/alerts';
import { convertErrorToString } from 'helpers/describeFailure';
import { noop } from 'helpers/values';
import { showAlert } from 'platform/alert';
import { bundleLoader } from 'platform/bundleLoader';
import { storage } from 'platform/storage';
import { getBundleUrl } from './getBundleUrl';

export const BundleSwitchResult = {
  NO_PR_ARGUMENTS_FOUND: 'no-pr-arguments-found',
  OK: 'ok',
  FAILED: 'failed',
} as const;

export type BundleSwitchResult = (typeof BundleSwitchResult)[keyof typeof BundleSwitchResult];

const { failed, noPrNumber } = alerts.scriptBundle;
const STORAGE_KEY = 'bundlePrNumber';

/** The pull request whose scripts were last loaded. Empty if loading them failed. */
export const getStoredBundlePrNumber = () => storage.getItem(STORAGE_KEY);
export const setStoredBundlePrNumber = (prNumber: string) => storage.setItem(STORAGE_KEY, prNumber);

export const launchArguments = () => bundleLoader.getLaunchArguments();

export const switchBundleByPrNumber = async (prNumber: string) =>
  bundleLoader.updateScriptBundle(getBundleUrl(prNumber));

/**
 * Returns the pull request's number from the launch arguments. Shows an alert if there are
 * arguments but none contains a number.
 */
export function getPrNumber(given: readonly string[]): string | undefined {
  const argument = given.find((text) => text.startsWith('pr='));
  if (!argument && given.length > 0) showAlert(failed(noPrNumber));
  return argument?.split('=')[1];
}

/** Loads the scripts of the pull request from the launch arguments. Never rejects. */
export async function switchBundleByLaunchArguments(): Promise<BundleSwitchResult> {
  try {
    const prNumber = getPrNumber(await launchArguments());
    if (!prNumber) return BundleSwitchResult.NO_PR_ARGUMENTS_FOUND;

    if (prNumber !== (await getStoredBundlePrNumber())) {
      // Stored first, because the new scripts run this function too and must not load themselves
      // again.
      await setStoredBundlePrNumber(prNumber);
      await switchBundleByPrNumber(prNumber);
    }
    return BundleSwitchResult.OK;
  } catch (failure) {
    showAlert(failed(convertErrorToString(failure)));
    await setStoredBundlePrNumber('').catch(noop);
    return BundleSwitchResult.FAILED;
  }
}
