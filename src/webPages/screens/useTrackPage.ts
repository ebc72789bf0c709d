import { useFocusEffect } from '@react-navigation/native';
import { environmentUrl } from 'config/urls';
import { useCallback } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { redactAddress } from 'telemetry/redaction/redactAddress';

type Page = { url?: string; testID?: string; isTracked?: boolean };

/** Tracks a view each time a screen with a web page gains focus. */
export function useTrackPage(kind: string, { url, testID, isTracked = true }: Page) {
  const { trackScreen } = useAnalytics();
  const name = testID ? `${kind}-${testID}` : kind;
  useFocusEffect(
    useCallback(() => {
      if (isTracked) trackScreen(name, { url: redactAddress(environmentUrl(url)) });
    }, [trackScreen, isTracked, name, url]),
  );
}
