import { createControl } from './control';
import { createFaults } from './faults';
import { json, type Service } from './http';
import { createCollector } from './services/collector';
import { createRemoteConfig } from './services/remoteConfig';

export const root = '/stand-in';

/** One operator with its own memory. Each test can have its own. */
export function createStandIn() {
  const faults = createFaults();
  const remoteConfig = createRemoteConfig();
  const logs = createCollector();
  const metrics = createCollector();

  const services: Record<string, Service> = {
    'remote-config': remoteConfig.answer,
    logs: logs.answer,
    metrics: metrics.answer,
    traffic: () => new Response(null, { status: 204 }),
  };
  const control = createControl({ faults, remoteConfig, logs, metrics });

  async function answer(request: Request): Promise<Response> {
    const name = new URL(request.url).pathname.slice(root.length + 1).split('/')[0] ?? '';
    if (name === 'control') return control(request);
    const service = services[name];
    if (!service) return json({ message: `Nobody answers at ${name}` }, 404);
    return faults.wrap(name, service)(request);
  }

  return { answer, faults, remoteConfig, logs, metrics };
}

export type StandIn = ReturnType<typeof createStandIn>;
