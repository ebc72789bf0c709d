import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { useAnalytics } from './useAnalytics';

type Report = Parameters<ReturnType<typeof useAnalytics>['trackHub']>[2];

/**
 * Reports each visit of a hub, once all its sections have said what they show: until then, give
 * no `report`. A change of `againOn` reports the same visit anew.
 */
export function useHubReport(
  hub: string,
  screen: string,
  report: Report | false | undefined,
  resendKey?: string | boolean,
) {
  const { trackHub } = useAnalytics();
  const isReady = Boolean(report);
  const send = useEffectEvent(() => report && trackHub(hub, screen, report));

  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: a change of `againOn` is the occasion
    useCallback(() => {
      if (isReady) send();
    }, [isReady, resendKey]),
  );
}
