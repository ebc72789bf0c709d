import type { Parts } from './createParts';
import { arrangeHome } from './homeWifi/arrangeHome';
import { json, type Service } from './http';

/**
 * The control address, where tests and developers change what the operator's servers do:
 *
 *   PUT  control/faults/gateway    { "delay": 3000, "status": 503, "times": 1 }, or {} to clear it
 *   PUT  control/remote-config     { "show_maintenance_mode": true }
 *   PUT  control/homes/amara       { "status": "OFFLINE" }, { "devices": { "Printer": "ONLINE" } }
 *   POST control/push/amara        { "deepLink": "https://…" }, { "messageId": "welcome" }; without a name: to all
 *   GET  control/push              the customer and the tags of each device
 *   POST control/chat/amara        { "text": "…", "link": "https://…" }, { "end": true }, { "expireToken": true }
 *   GET  control/logs              what the log collector received
 *   GET  control/traces            the spans it received
 *   GET  control/performance       the load times and network records it received
 *   POST control/expire-tokens     expires every access token; the refresh tokens still work
 *   POST control/end-sessions      signs every customer out
 *   POST control/reset             resets everything
 */
export function createControl(parts: Parts): Service {
  const { faults, remoteConfig, logs, traces, performance, personas, sessions } = parts;
  const actions: Record<string, (request: Request, detail: string) => unknown> = {
    'PUT faults': async (request, service) => faults.set(service, await request.json()),
    'GET faults': () => faults.list(),
    'PUT remote-config': async (request) => remoteConfig.set(await request.json()),
    'PUT homes': async (request, id) => arrangeHome(personas.find(id)?.home, await request.json()),
    'POST push': async (request, id) => parts.push.send(id, await request.json()),
    'GET push': () => parts.push.list(),
    'POST chat': async (request, id) => parts.chat.direct(id, await request.json()),
    'GET logs': () => logs.list(),
    'GET traces': () => traces.list(),
    'GET performance': () => performance.list(),
    'POST expire-tokens': () => sessions.expireAccessTokens(),
    'POST end-sessions': () => sessions.clear(),
    'POST reset': () => {
      for (const part of Object.values(parts)) part.clear();
    },
  };

  return async (request) => {
    const [, , , name = '', detail = ''] = new URL(request.url).pathname.split('/');
    const action = actions[`${request.method} ${name}`];
    if (!action) return json({ actions: Object.keys(actions) }, 404);
    return json((await action(request, detail)) ?? { done: true });
  };
}
