import { createControl } from './control';
import { createParts } from './createParts';
import { json, type Service } from './http';
import { servePicture } from './pictures';
import { createAppServices } from './services/appServices';
import { createESimServer } from './services/eSimServer';
import { createPersonaServer, serveVisitorId } from './services/forDevelopers';
import { createGateway } from './services/gateway';
import { createIdentity } from './services/identity';
import { createProtection } from './services/protection';
import { createSite } from './site/createSite';

export const root = '/stand-in';

/** Creates an operator with its own state, so that tests can run side by side. */
export function createStandIn() {
  const parts = createParts();
  const { faults, personas, sessions } = parts;
  const gateway = createGateway(personas, sessions);

  const services: Record<string, Service> = {
    'remote-config': parts.remoteConfig.respond,
    content: parts.content.respond,
    logs: parts.logs.respond,
    traces: parts.traces.respond,
    performance: parts.performance.respond,
    personalisation: parts.personalisation.respond,
    events: parts.events.respond,
    push: parts.push.respond,
    chat: parts.chat.respond,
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
