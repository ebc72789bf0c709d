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
  /**
   * Called if the consent service has failed or was shut down. The privacy manager will not open, and
   * a choice that was being saved may be lost.
   */
  onUnavailable?: (isChoiceLost?: boolean) => void;
};

/**
 * Starts the consent service for this installation. Returns a ref to its manager, which is
 * undefined if the service is not running.
 */
export function useSourcePoint({ onSPUIReady, onUnavailable }: Options = {}) {
  const dispatch = useAppDispatch();
  const { emitEvent } = useDataLayer();
  const { trackPress, enableAnalytics } = useAnalytics();
  const authId = useAppSelector(({ appStatus }) => appStatus.sourcePointConsentID);
  const manager = useRef<ConsentManager>(undefined);

  const onUIReady = useEffectEvent(() => onSPUIReady?.());
  const reportUnavailable = useEffectEvent(() => onUnavailable?.());
  const onAction = useEffectEvent(({ actionType }: { actionType: ConsentAction }) =>
    trackPress(sections.consentManagement, actionType),
  );
  const onFinished = useEffectEvent(() => {
    if (!manager.current) return;
    handleSourcepointFinishedEvent(enableAnalytics, dispatch, emitEvent, manager.current);
  });
  const fail = useEffectEvent((error: unknown, isChoiceLost?: boolean) => {
    handleSourcepointError(error, emitEvent);
    onUnavailable?.(isChoiceLost);
  });

  // This is a layout effect, so that the manager exists before the effects of the screens use it.
  useLayoutEffect(() => {
    if (!authId?.startsWith('kova')) {
      dispatch(setSourcePointConsentID(`kova-${createUuid()}`));
      return;
    }

    const { accountId, propertyId, propertyName } = getSourcepointConfig();
    try {
      manager.current = consent.createManager(
        { accountId, propertyId, propertyName, campaigns: { gdpr: {} } },
        {
          onAction,
          onUIReady,
          onFinished,
          onError: ({ description, isChoiceLost }) => fail(description, isChoiceLost),
        },
      );
      manager.current.loadMessage(authId);
    } catch (error) {
      fail(error);
    }

    return () => {
      manager.current?.dispose();
      manager.current = undefined;
      reportUnavailable();
    };
  }, [authId, dispatch]);

  return manager;
}
