import { useRemoteSetting } from 'config/remote';
import { DataLayerContext } from 'core/dataLayer/useDataLayer';
import { useLogger } from 'core/logger/useLogger';
import type { RootState } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import type { ConsentFlag } from 'helpers/consents';
import { type PropsWithChildren, useLayoutEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { createConsumers } from './createConsumers';
import { createDataLayer } from './createDataLayer';
import { createSessionContext } from './createSessionContext';
import { operatorsRules } from './redactionRules';
import { StoreSessionUpdater } from './StoreSessionUpdater';
import {
  AdobeSessionUpdater,
  ConnectivitySessionUpdater,
  ContentsquareSessionUpdater,
} from './sessionUpdaters';

export function AppDataLayerProvider({ children }: PropsWithChildren) {
  const [dataLayer] = useState(() => createDataLayer(createSessionContext()));
  const store = useStore<RootState>();
  const logger = useLogger();
  const isReplayOn = useRemoteSetting('FEATURE_FLAG_ENABLE_CONTENTSQUARE_SESSION_REPLAY');

  // This is a layout effect, because child components report their first events in normal effects,
  // which run before those of their parent.
  useLayoutEffect(() => {
    const hasConsent = (flag: ConsentFlag) => selectUserConsents(store.getState())[flag] === true;
    dataLayer.setConsumers(createConsumers(logger, operatorsRules, hasConsent));
    return () => dataLayer.setConsumers([]);
  }, [dataLayer, logger, store]);

  return (
    <DataLayerContext value={dataLayer}>
      <ConnectivitySessionUpdater />
      <StoreSessionUpdater />
      <AdobeSessionUpdater />
      {isReplayOn && <ContentsquareSessionUpdater />}
      {children}
    </DataLayerContext>
  );
}
