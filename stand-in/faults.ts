import { json, type Service } from './http';

/** What a service does before its response, or instead of it. */
export type Fault = {
  /** How long to wait before anything else, in milliseconds. */
  delay?: number;
  /** Respond with this status and body. A string is sent as it is, anything else as JSON. */
  status?: number;
  body?: unknown;
  /** Close the connection without a response. */
  drop?: boolean;
  /** Carry out the request, and then close the connection without a complete response. */
  dropAnswer?: boolean;
  /** Affect only requests whose address, headers or body contain this string. */
  when?: string;
  /** How many requests to affect. Without a number, the fault lasts until it is cleared. */
  times?: number;
  /** The fault that follows once `times` requests have been affected. */
  next?: Fault;
};

export class ConnectionDropped extends Error {}
export class ResponseLost extends ConnectionDropped {}

// `unref` allows the process to exit during the delay.
const wait = (milliseconds: number) =>
  new Promise((resolve) => setTimeout(resolve, milliseconds).unref());

/** Simulates faults. Each service works normally until a fault is set for it. */
export function createFaults() {
  const faults = new Map<string, Fault>();

  async function affects({ when }: Fault, request: Request) {
    if (!when) return true;
    const headers = [...request.headers].flat().join(' ');
    return `${request.url} ${headers} ${await request.clone().text()}`.includes(when);
  }

  return {
    set: (service: string, fault: Fault) => void faults.set(service, fault),
    clear: () => faults.clear(),
    list: () => Object.fromEntries(faults),

    wrap:
      (name: string, service: Service): Service =>
      async (request) => {
        const fault = faults.get(name);
        // While this request was being read, another one may have used up the fault.
        if (!fault || !(await affects(fault, request)) || faults.get(name) !== fault) {
          return service(request);
        }

        if (fault.times !== undefined && --fault.times <= 0) {
          if (fault.next) faults.set(name, fault.next);
          else faults.delete(name);
        }
        if (fault.delay) await wait(fault.delay);
        if (fault.drop) throw new ConnectionDropped();
        if (fault.dropAnswer) {
          await service(request);
          throw new ResponseLost();
        }
        if (typeof fault.body === 'string')
          return new Response(fault.body, { status: fault.status });
        if (fault.status) return json(fault.body ?? {}, fault.status);
        return service(request);
      },
  };
}
