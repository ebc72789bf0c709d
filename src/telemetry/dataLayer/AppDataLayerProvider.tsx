import { KovaRemoteConfig } from 'config/remote';
import { DataLayerContext } from 'core/dataLayer/useDataLayer';
import { useLogger } from 'core/logger/useLogger';
import type { RootState } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import type { ConsentFlag } from 'helpers/consents';
import { regexReplacer } from 'helpers/regexReplacer';
import { type PropsWithChildren, useLayoutEffect, useMemo, useState } from 'react';
import { useStore } from 'react-redux';
import { createConsumers } from './createConsumers';
import { createDataLayer } from './createDataLayer';
import { createSessionContext } from './createSessionContext';
import { convertStringJSONtoRedactionRules } from './redactionRules';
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
  const rules = useRedactionRules(KovaRemoteConfig.DATA_LAYER_REDACTION_RULES);

  // This is a layout effect, because child components report their first events in normal effects,
  // which run before those of their parent.
  useLayoutEffect(() => {
    const hasConsent = (flag: ConsentFlag) => selectUserConsents(store.getState())[flag] === true;
    dataLayer.setConsumers(createConsumers(logger, rules, hasConsent));
    return () => dataLayer.setConsumers([]);
  }, [dataLayer, logger, rules, store]);

  return (
    <DataLayerContext value={dataLayer}>
      <ConnectivitySessionUpdater />
      <StoreSessionUpdater />
      <AdobeSessionUpdater />
      {KovaRemoteConfig.FEATURE_FLAG_ENABLE_CONTENTSQUARE_SESSION_REPLAY && (
        <ContentsquareSessionUpdater />
      )}
      {children}
    </DataLayerContext>
  );
}

function useRedactionRules(text: string) {
  return useMemo(() => {
    const rules = convertStringJSONtoRedactionRules(text);
    console.debug(
      `Datalayer redaction rules loaded with: ${JSON.stringify(rules, regexReplacer, 2)}`,
    );
    return rules;
  }, [text]);
}
