import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { useUpdateDevices } from '../../network/changes';

/**
 * Refetches the hub each time the customer leaves the screen, because devices may have joined in the
 * meantime. The lists on the following screens would otherwise lack them for minutes.
 */
export function useRefetchOnLeaving() {
  const update = useEffectEvent(useUpdateDevices());
  useFocusEffect(useCallback(() => () => update(), []));
}
