import { rememberSignIn } from 'core/session/signInNumber';
import { useAppDispatch, useAppSelector } from 'core/store';
import { setUser } from 'core/store/userSlice';
import { getAdobeAmcvData } from 'core/visitor';
import { createUuid } from 'helpers/createUuid';
import { noop } from 'helpers/values';
import { useEffect, useEffectEvent } from 'react';
import { useAnalytics } from '../analytics/useAnalytics';
import { initialUserData } from '../analytics/userData';

/** Gives analytics and experiments the ids by which they know the customer. */
export function useIdentifyCustomer() {
  const dispatch = useAppDispatch();
  const { updateEdgeEventUserData } = useAnalytics();
  const lacksVisitorData = useAppSelector(({ auth, user }) => !!auth.tokens && !user.adobeAmcvData);
  const lacksExperimentId = useAppSelector(({ user }) => !user.optimizelyId);
  const trackingId = useAppSelector(({ auth }) => auth.tokens?.profile?.tracking_id);

  useEffect(() => {
    if (!lacksVisitorData) return;
    const isSameSignIn = rememberSignIn();
    getAdobeAmcvData().then((adobeAmcvData) => {
      if (isSameSignIn()) dispatch(setUser({ adobeAmcvData }));
    }, noop);
  }, [lacksVisitorData, dispatch]);

  // Not with each new token: that would wipe out what has been learnt of the customer since.
  const countAsCustomer = useEffectEvent(() =>
    updateEdgeEventUserData({ ...initialUserData, userType: 'Customer' }),
  );
  useEffect(() => {
    if (trackingId) countAsCustomer();
  }, [trackingId]);

  useEffect(() => {
    if (lacksExperimentId) dispatch(setUser({ optimizelyId: createUuid() }));
  }, [lacksExperimentId, dispatch]);
}
