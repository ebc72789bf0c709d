import { request } from 'node:http';

export type Answer = { status: number; headers: Record<string, string>; text: string };

type Question = { method?: string; headers?: Record<string, string>; body?: string | Uint8Array };

/**
 * The host name by which the phone reaches this computer. The phone cannot reach any other host,
 * including "localhost".
 */
export const DEVELOPMENT_MACHINE = 'development-machine.test';

/** Simulates the phone's network. Sends a single request, and does not follow redirects. */
export const ask = (address: string, { method, headers, body }: Question) =>
  new Promise<Answer>((resolve, reject) => {
    const { host, hostname, port, pathname, search } = new URL(address);
    if (hostname !== DEVELOPMENT_MACHINE) return reject(new Error(`No way to ${hostname}`));

    const path = pathname + search;
    // Open a new connection. An existing one may have been closed while a screen was loading.
    const options = { host: '127.0.0.1', port, path, method, agent: false };
    request({ ...options, headers: { ...headers, host } }, (answer) => {
      let text = '';
      const received = Object.entries(answer.headers).map(([name, value]) => [name, `${value}`]);
      answer
        .setEncoding('utf8')
        .on('data', (piece) => (text += piece))
        .on('error', reject)
        .on('end', () =>
          resolve({ status: answer.statusCode ?? 0, headers: Object.fromEntries(received), text }),
        );
    })
      .on('error', reject)
      .end(body && Buffer.from(body as Uint8Array));
  });
