import { useLogger } from 'core/logger/useLogger';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

/** Tells the log once what editors have left out. Without a message it says nothing. */
export function useMissingContentLog(message: string | false | undefined) {
  const logger = useLogger();
  const log = useEffectEvent((text: string) => logger.error(text));
  useEffect(() => {
    if (message) log(message);
  }, [message]);
}

/** Holds the place of what editors have left out, so that the rest of the screen carries on. */
export function MissingContent({ testID, message }: { testID: string; message?: string }) {
  useMissingContentLog(message);
  return <View testID={testID} />;
}
