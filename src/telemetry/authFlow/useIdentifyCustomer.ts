import { getAdobeAmcvData } from 'core/dataLayer/visitor';
import { getSignInSignal } from 'core/session/currentSignIn';
import { useAppDispatch, useAppSelector } from 'core/store';
import { setUser } from 'core/store/userSlice';
import { createUuid } from 'helpers/createUuid';
import { noop } from 'helpers/values';
import { useEffect } from 'react';

/** Stores the customer's ids for analytics and for experiments, if they are missing. */
export function useIdentifyCustomer() {
  const dispatch = useAppDispatch();
  const lacksVisitorData = useAppSelector(({ auth, user }) => !!auth.tokens && !user.adobeAmcvData);
  const lacksExperimentId = useAppSelector(({ user }) => !user.optimizelyId);

  useEffect(() => {
    if (!lacksVisitorData) return;
    const signIn = getSignInSignal();
    getAdobeAmcvData().then((adobeAmcvData) => {
      if (!signIn.aborted) dispatch(setUser({ adobeAmcvData }));
    }, noop);
  }, [lacksVisitorData, dispatch]);

  useEffect(() => {
    if (lacksExperimentId) dispatch(setUser({ optimizelyId: createUuid() }));
  }, [lacksExperimentId, dispatch]);
}
