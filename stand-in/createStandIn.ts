import { createChat } from './chat/createChat';
import { createContent } from './content/createContent';
import { createControl } from './control';
import { createEvents } from './events';
import { createFaults } from './faults';
import { json, type Service } from './http';
import { createPersonalisation } from './personalisation/createPersonalisation';
import { createPersonas } from './personas';
import { servePicture } from './pictures';
import { createPush } from './push/createPush';
import { createAppServices } from './services/appServices';
import { createCollector } from './services/collector';
import { createESimServer } from './services/eSimServer';
import { createPersonaServer, serveVisitorId } from './services/forDevelopers';
import { createGateway } from './services/gateway';
import { createIdentity } from './services/identity';
import { createPerformance } from './services/performance';
import { createProtection } from './services/protection';
import { createRemoteConfig } from './services/remoteConfig';
import { createTraces } from './services/traces';
import { createSessions } from './sessions';
import { createSite } from './site/createSite';

export const root = '/stand-in';

/** Creates an operator with its own state, so that tests can run side by side. */
export function createStandIn() {
  const faults = createFaults();
  const remoteConfig = createRemoteConfig();
  const content = createContent();
  const logs = createCollector();
  const traces = createTraces();
  const performance = createPerformance();
  const personas = createPersonas();
  const sessions = createSessions();
  const personalisation = createPersonalisation(personas);
  const events = createEvents();
  const push = createPush(personas, events);
  const chat = createChat(personas, sessions, events);
  const gateway = createGateway(personas, sessions);

  const services: Record<string, Service> = {
    'remote-config': remoteConfig.respond,
    content: content.respond,
    logs: logs.respond,
    traces: traces.respond,
    performance: performance.respond,
    personalisation: personalisation.respond,
    events: events.respond,
    push: push.respond,
    chat: chat.respond,
    gateway: gateway.respond,
    'stub-gateway': gateway.respondAsStub,
    'persona-server': createPersonaServer(personas),
    'visitor-id': serveVisitorId,
    services: createAppServices(personas, sessions),
    protection: createProtection(personas, sessions),
    identity: createIdentity(personas, sessions),
    'esim-server': createESimServer(personas),
    pictures: servePicture,
    traffic: () => new Response(null, { status: 204 }),
    web: createSite(personas, sessions),
  };
  const parts = {
    content,
    faults,
    remoteConfig,
    logs,
    traces,
    performance,
    personalisation,
    events,
    push,
    chat,
    personas,
    sessions,
  };
  const control = createControl(parts);

  async function respond(request: Request): Promise<Response> {
    const name = new URL(request.url).pathname.slice(root.length + 1).split('/')[0] ?? '';
    if (name === 'control') return control(request);
    const service = services[name];
    if (!service) return json({ message: `No service is called ${name}` }, 404);
    return faults.wrap(name, service)(request);
  }

  return { respond, serviceNames: Object.keys(services), ...parts };
}

export type StandIn = ReturnType<typeof createStandIn>;
