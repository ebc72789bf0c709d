import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useAppDispatch, useAppSelector } from 'core/store';
import { setSourcePointConsentID } from 'core/store/appStatusSlice';
import { sections } from 'helpers/analyticsKeys';
import { createUuid } from 'helpers/createUuid';
import { consent } from 'platform/consent';
import type { ConsentAction, ConsentManager } from 'platform/consent/port';
import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { getSourcepointConfig } from './getSourcepointConfig';
import { handleSourcepointError, handleSourcepointFinishedEvent } from './handlers';

type Options = {
  onSPUIReady?: () => void;
  /** What was asked for will not appear: the service has failed, or was taken down. */
  onGiveUp?: () => void;
};

/** Runs the consent service for this installation, and holds its manager while there is one. */
export function useSourcePoint({ onSPUIReady, onGiveUp }: Options = {}) {
  const dispatch = useAppDispatch();
  const { emitEvent } = useDataLayer();
  const { trackPress, enableAnalytics } = useAnalytics();
  const authId = useAppSelector(({ appStatus }) => appStatus.sourcePointConsentID);
  const manager = useRef<ConsentManager>(undefined);

  const onUIReady = useEffectEvent(() => onSPUIReady?.());
  const giveUp = useEffectEvent(() => onGiveUp?.());
  const onAction = useEffectEvent(({ actionType }: { actionType: ConsentAction }) =>
    trackPress(sections.consentManagement, actionType),
  );
  const onFinished = useEffectEvent(() => {
    if (!manager.current) return;
    handleSourcepointFinishedEvent(enableAnalytics, dispatch, emitEvent, manager.current);
  });
  const fail = useEffectEvent((error: unknown) => {
    handleSourcepointError(error, emitEvent);
    onGiveUp?.();
  });

  // A layout effect, so that the manager is there when the effects of the screens ask for it.
  useLayoutEffect(() => {
    if (!authId?.startsWith('kova')) {
      dispatch(setSourcePointConsentID(`kova-${createUuid()}`));
      return;
    }

    const { accountId, propertyId, propertyName } = getSourcepointConfig();
    try {
      manager.current = consent.createManager(
        { accountId, propertyId, propertyName, campaigns: { gdpr: {} } },
        { onAction, onUIReady, onFinished, onError: ({ description }) => fail(description) },
      );
      manager.current.loadMessage(authId);
    } catch (error) {
      fail(error);
    }

    return () => {
      manager.current?.dispose();
      manager.current = undefined;
      giveUp();
    };
  }, [authId, dispatch]);

  return manager;
}
