import { privacy } from 'config/copy/privacy';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useAppDispatch } from 'core/store';
import { ScreenNames } from 'helpers/screens';
import { showAlert } from 'platform/alert';
import { startTimeLimit } from 'platform/appState/startTimeLimit';
import {
  type ComponentType,
  type PropsWithChildren,
  useCallback,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
} from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { getSourcepointConfig } from './getSourcepointConfig';
import { handleSourcepointFinishedEvent } from './handlers';
import { type Consent, ConsentContext } from './useConsentContext';
import { useSourcePoint } from './useSourcePoint';

/** Milliseconds. The consent service reports nothing if it could only load a part of its page. */
const LONGEST_COVER = 30_000;

const { notOpened, notSaved } = privacy;

type Props = PropsWithChildren<{
  /** Covers the app while the privacy manager is loading. */
  LoadingComponent?: ComponentType;
}>;

export function ConsentProvider({ LoadingComponent, children }: Props) {
  const dispatch = useAppDispatch();
  const { emitEvent } = useDataLayer();
  const { trackScreen, enableAnalytics } = useAnalytics();
  const [isLoading, setIsLoading] = useState(false);
  // Stored in a ref instead of state, because two quick presses can both happen before the next
  // render.
  const isOpening = useRef(false);

  const setOpening = useCallback((value: boolean) => {
    isOpening.current = value;
    setIsLoading(value);
  }, []);
  const stopWaiting = () => setOpening(false);
  function giveUp(isChoiceLost = false) {
    const text = isChoiceLost ? notSaved : isOpening.current && notOpened;
    if (text) showAlert(text.title, text.body);
    stopWaiting();
  }
  const manager = useSourcePoint({ onSPUIReady: stopWaiting, onUnavailable: giveUp });

  const handleTimeout = useEffectEvent(giveUp);
  useEffect(() => {
    if (!isLoading) return;
    return startTimeLimit(LONGEST_COVER, () => handleTimeout());
  }, [isLoading]);

  const operations = useMemo<Consent>(
    () => ({
      navigateToConsentManager() {
        if (isOpening.current) return;
        setOpening(Boolean(manager.current));
        if (!manager.current) showAlert(notOpened.title, notOpened.body);
        manager.current?.openPrivacyManager(getSourcepointConfig().gdprPMId);
        trackScreen(ScreenNames.CONSENT_MANAGEMENT_SCREEN);
      },
      getUserData: async () => (await manager.current?.getUserData()) ?? {},
      restoreConsentData: () =>
        handleSourcepointFinishedEvent(enableAnalytics, dispatch, emitEvent, manager.current),
    }),
    [manager, setOpening, trackScreen, enableAnalytics, dispatch, emitEvent],
  );

  return (
    <ConsentContext value={operations}>
      {children}
      {isLoading && LoadingComponent && <LoadingComponent />}
    </ConsentContext>
  );
}
