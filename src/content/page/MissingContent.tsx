import { useLogger } from 'core/logger/useLogger';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

/** Logs an error once if content is missing. Without a message, it logs nothing. */
export function useMissingContentLog(message: string | false | undefined) {
  const logger = useLogger();
  const log = useEffectEvent((text: string) => logger.error(text));
  useEffect(() => {
    if (message) log(message);
  }, [message]);
}

/**
 * Renders an empty view in place of missing content, so that the rest of the screen still works.
 */
export function MissingContent({ testID, message }: { testID: string; message?: string }) {
  useMissingContentLog(message);
  return <View testID={testID} />;
}
