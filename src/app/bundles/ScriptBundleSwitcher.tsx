import { isInProductionEnvironment, KovaEnvironmentVariables } from 'config/settings';
import { BundleSwitchResult, switchBundleByLaunchArguments } from 'core/scriptBundles/switchBundle';
import { LoadingSpinner } from 'design/spinners/LoadingSpinner';
import { isTrue } from 'helpers/values';
import { type PropsWithChildren, useEffect, useState } from 'react';

const WAIT_FOR_LATE_ARGUMENTS = 100;

const isRemoteLoadingOn = () =>
  isTrue(KovaEnvironmentVariables.getValue('ENABLE_REMOTE_LOADING')) &&
  !isInProductionEnvironment();

async function switchBundle() {
  if ((await switchBundleByLaunchArguments()) !== BundleSwitchResult.NO_PR_ARGUMENTS_FOUND) return;
  await new Promise((resolve) => setTimeout(resolve, WAIT_FOR_LATE_ARGUMENTS));
  await switchBundleByLaunchArguments();
}

/** Shows a spinner in test builds until the scripts of the requested pull request have loaded. */
export function ScriptBundleSwitcher({ children }: PropsWithChildren) {
  const [isSwitching, setIsSwitching] = useState(isRemoteLoadingOn);

  useEffect(() => {
    if (isSwitching) switchBundle().then(() => setIsSwitching(false));
  }, [isSwitching]);

  return isSwitching ? <LoadingSpinner animating /> : children;
}
