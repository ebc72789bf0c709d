import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { type RootState, useAppSelector } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import { analytics } from 'platform/analytics';
import { network } from 'platform/network';
import { type PropsWithChildren, useEffect, useLayoutEffect, useMemo } from 'react';
import { useStore } from 'react-redux';
import { createAnalytics } from './createAnalytics';
import { handleAdobeAssuranceDeepLinks } from './handleAdobeAssuranceDeepLinks';
import { TrackingData, updateTrackingData } from './TrackingData';
import { AnalyticsContext } from './useAnalytics';
import { initialUserData } from './userData';

const trackNetwork = () =>
  network.subscribe(({ type, isConnected }) => {
    TrackingData.connectionType = type;
    TrackingData.connected = isConnected ? 'true' : 'false';
  });

export function AnalyticsProvider({ children }: PropsWithChildren) {
  const { getState } = useStore<RootState>();
  const { emitEvent } = useDataLayer();
  const operations = useMemo(() => createAnalytics({ getState, emitEvent }), [getState, emitEvent]);
  const consent = useAppSelector(selectUserConsents).adobeAnalyticsConsent;
  const accessToken = useAppSelector(({ auth }) => auth.oAuth2Tokens?.accessToken);
  const trackingId = useAppSelector(({ auth }) => auth.tokens?.profile?.tracking_id);

  // These are layout effects, because they must run before the screens inside report their first
  // view.
  useLayoutEffect(() => {
    if (consent === null) analytics.setCollectConsent('p');
    else analytics.setCollectConsent(consent ? 'y' : 'n');
  }, [consent]);

  useLayoutEffect(() => {
    updateTrackingData(accessToken, trackingId ?? undefined);
  }, [accessToken, trackingId]);

  // The access token is not a dependency, because a new token must not reset the data that has been
  // collected about the customer.
  useLayoutEffect(() => {
    const userType = trackingId ? 'Customer' : 'Prospect';
    operations.updateEdgeEventUserData({ ...initialUserData, userType });
  }, [trackingId, operations]);

  useEffect(trackNetwork, []);
  useEffect(handleAdobeAssuranceDeepLinks, []);

  return <AnalyticsContext value={operations}>{children}</AnalyticsContext>;
}
