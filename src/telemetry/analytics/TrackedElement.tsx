import { useAppSelector } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import { analytics } from 'platform/analytics';
import { type PropsWithChildren, useEffect } from 'react';
import { getDateTime } from './getDateTime';
import { TrackingData } from './TrackingData';

type Props = PropsWithChildren<{ name: string; screen?: string; hub?: string }>;

/** Reports to analytics that the customer was shown the element inside. */
export function TrackedElement({ name, screen, hub, children }: Props) {
  const { adobeAnalyticsConsent } = useAppSelector(selectUserConsents);

  useEffect(() => {
    if (!adobeAnalyticsConsent) return;
    analytics.trackState('view', {
      type: 'view',
      dateTime: getDateTime(),
      ...TrackingData,
      element: name,
      hubName: hub || TrackingData.hubName,
      screenName: screen || TrackingData.screenName,
    });
  }, [name, screen, hub, adobeAnalyticsConsent]);

  return children;
}
