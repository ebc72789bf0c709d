import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { useAnalytics } from './useAnalytics';

type Report = Parameters<ReturnType<typeof useAnalytics>['trackHub']>[2];

/**
 * Reports each visit to a hub with the content of its sections. Leave `report` undefined until all
 * sections have loaded. If `resendKey` changes, the same visit is reported again.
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
    // biome-ignore lint/correctness/useExhaustiveDependencies: a new `resendKey` must resend
    useCallback(() => {
      if (isReady) send();
    }, [isReady, resendKey]),
  );
}
