import { KovaRemoteConfig } from 'config/remote';
import { DataLayerContext } from 'core/dataLayer/useDataLayer';
import { useLogger } from 'core/logger/useLogger';
import { regexReplacer } from 'helpers/regexReplacer';
import { type PropsWithChildren, useLayoutEffect, useMemo, useState } from 'react';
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
  const logger = useLogger();
  const rules = useRedactionRules(KovaRemoteConfig.DATA_LAYER_REDACTION_RULES);

  // The first events of children come before an effect of their parent would run.
  useLayoutEffect(() => {
    dataLayer.setConsumers(createConsumers(logger, rules));
    return () => dataLayer.setConsumers([]);
  }, [dataLayer, logger, rules]);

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
