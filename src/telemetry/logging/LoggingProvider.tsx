import { KovaRemoteConfig } from 'config/remote';
import { LoggerContext, noopLogger } from 'core/logger/useLogger';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { createLogQueue } from './createLogQueue';

const FLUSH_INTERVAL = 2000;

export function LoggingProvider({ children }: PropsWithChildren) {
  const isEnabled = KovaRemoteConfig.QELM_LOGGING_ENABLED;
  const [wasEnabledAtStart] = useState(isEnabled);
  const [queue] = useState(createLogQueue);

  useEffect(() => {
    if (!wasEnabledAtStart) return;
    const timer = setInterval(queue.forceFlush, FLUSH_INTERVAL);
    return () => clearInterval(timer);
  }, [wasEnabledAtStart, queue]);

  return <LoggerContext value={isEnabled ? queue : noopLogger}>{children}</LoggerContext>;
}
