import { UmlautStatus } from 'config/remote';
import { isSDKEnabled } from 'engagement/networkQuality/sdk';
import { getUmlautStorageConfig } from 'engagement/networkQuality/storedStatus';
import { measurement } from 'platform/measurement';
import { useEffect, useState } from 'react';

async function hasEverMeasured() {
  const { status } = await getUmlautStorageConfig();
  return status !== UmlautStatus.INACTIVE || (await isSDKEnabled()) !== false;
}

/**
 * Returns whether this phone has ever measured the network. If so, the account's menu links to the
 * privacy options, where the customer can switch measuring off.
 */
export function useHasPrivacyOptions() {
  const [hasOptions, setHasOptions] = useState(false);
  useEffect(() => {
    if (measurement.isAvailable()) hasEverMeasured().then(setHasOptions);
  }, []);
  return hasOptions;
}
