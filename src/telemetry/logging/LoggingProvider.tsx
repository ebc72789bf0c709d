import { KovaRemoteConfig } from 'config/remote';
import { LoggerContext } from 'core/logger/useLogger';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { createLogQueue } from './createLogQueue';

const FLUSH_INTERVAL = 2000;

export function LoggingProvider({ children }: PropsWithChildren) {
  const [wasEnabledAtStart] = useState(KovaRemoteConfig.QELM_LOGGING_ENABLED);
  const [queue] = useState(createLogQueue);

  useEffect(() => {
    if (!wasEnabledAtStart) return;
    const timer = setInterval(queue.forceFlush, FLUSH_INTERVAL);
    return () => clearInterval(timer);
  }, [wasEnabledAtStart, queue]);

  return <LoggerContext value={queue}>{children}</LoggerContext>;
}
