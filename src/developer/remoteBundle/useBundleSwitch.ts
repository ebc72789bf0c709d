import {
  getStoredBundlePrNumber,
  launchArguments,
  setStoredBundlePrNumber,
  switchBundleByPrNumber,
} from 'core/scriptBundles/switchBundle';
import { describeFailure } from 'helpers/describeFailure';
import { logError } from 'helpers/logError';
import { noop } from 'helpers/values';
import { showAlert } from 'platform/alert';
import { useEffect, useState } from 'react';

async function readStart() {
  const hasLaunchArguments = (await launchArguments()).length > 0;
  const prValue = await getStoredBundlePrNumber().then(
    (stored) => stored ?? 'No value found',
    (failure) => {
      logError('Could not read the PR number', describeFailure(failure));
      return 'Error loading value';
    },
  );
  return { hasLaunchArguments, prValue };
}

/**
 * Returns the pull request whose scripts were last requested, and a function that loads those of
 * another.
 */
export function useBundleSwitch() {
  const [start, setStart] = useState({ hasLaunchArguments: false, prValue: '' });
  const [isBusy, setIsBusy] = useState(false);

  useEffect(() => {
    // Builds without the loader have no launch arguments.
    readStart().then(setStart, noop);
  }, []);

  async function switchBundle(prNumber: string) {
    setIsBusy(true);
    try {
      await setStoredBundlePrNumber(prNumber);
      await switchBundleByPrNumber(prNumber);
    } catch (failure) {
      showAlert(
        "You've not enabled the native module locally",
        JSON.stringify(describeFailure(failure)),
      );
      await setStoredBundlePrNumber('').catch(noop);
    }
    setIsBusy(false);
  }

  return { ...start, isBusy, switchBundle };
}
