import { createChat } from './chat/createChat';
import { createContent } from './content/createContent';
import { createEvents } from './events';
import { createFaults } from './faults';
import { createPersonalisation } from './personalisation/createPersonalisation';
import { createPersonas } from './personas';
import { createPush } from './push/createPush';
import { createCollector } from './services/collector';
import { createPerformance } from './services/performance';
import { createRemoteConfig } from './services/remoteConfig';
import { createTraces } from './services/traces';
import { createSessions } from './sessions';

/** Creates everything that the operator's servers remember. */
export function createParts() {
  const personas = createPersonas();
  const sessions = createSessions();
  const events = createEvents();
  return {
    content: createContent(),
    faults: createFaults(),
    remoteConfig: createRemoteConfig(),
    logs: createCollector(),
    traces: createTraces(),
    performance: createPerformance(),
    personalisation: createPersonalisation(personas),
    events,
    push: createPush(personas, events),
    chat: createChat(personas, sessions, events),
    personas,
    sessions,
  };
}

export type Parts = ReturnType<typeof createParts>;
