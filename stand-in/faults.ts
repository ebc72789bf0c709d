import { json, type Service } from './http';

/** What a service can be told to do instead of, or before, answering. */
export type Fault = {
  /** Milliseconds to wait before anything else. */
  delay?: number;
  /** Answer with this status and body instead of the truth. A text is sent as it is, not as JSON. */
  status?: number;
  body?: unknown;
  /** Close the connection without an answer. */
  drop?: boolean;
  /** Do what is asked, and only then close the connection without an answer. */
  dropAnswer?: boolean;
  /** Only requests whose address, headers or body hold this text. */
  when?: string;
  /** How many requests it strikes; without a number, all until it is taken back. */
  times?: number;
};

export class ConnectionDropped extends Error {}
export class AnswerLost extends ConnectionDropped {}

// An answer that nobody waits for any more keeps no process alive.
const wait = (milliseconds: number) =>
  new Promise((resolve) => setTimeout(resolve, milliseconds).unref());

/** Bad days to order: each service answers truthfully until a fault is set for it. */
export function createFaults() {
  const faults = new Map<string, Fault>();

  async function strikes({ when }: Fault, request: Request) {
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
        // Another request may have used the fault up while this one was read.
        if (!fault || !(await strikes(fault, request)) || faults.get(name) !== fault) {
          return service(request);
        }

        if (fault.times !== undefined && --fault.times <= 0) faults.delete(name);
        if (fault.delay) await wait(fault.delay);
        if (fault.drop) throw new ConnectionDropped();
        if (fault.dropAnswer) {
          await service(request);
          throw new AnswerLost();
        }
        if (typeof fault.body === 'string')
          return new Response(fault.body, { status: fault.status });
        if (fault.status) return json(fault.body ?? {}, fault.status);
        return service(request);
      },
  };
}
