import type { IncomingMessage, ServerResponse } from 'node:http';
import { pipeline, Readable } from 'node:stream';
import { buffer } from 'node:stream/consumers';
import type { ReadableStream } from 'node:stream/web';

/** A service is a plain function, so tests can call it without a network. */
export type Service = (request: Request) => Response | Promise<Response>;

export const json = (body: unknown, status = 200, headers: Record<string, string> = {}) =>
  Response.json(body, { status, headers });

/** Reads the whole request. Rejects if the client cancels it before everything has arrived. */
export async function toRequest(incoming: IncomingMessage): Promise<Request> {
  const hasBody = incoming.method !== 'GET' && incoming.method !== 'HEAD';
  return new Request(`http://${incoming.headers.host}${incoming.url}`, {
    method: incoming.method,
    headers: new Headers(
      Object.entries(incoming.headers).flatMap(([name, value]) =>
        [value ?? []].flat().map((text): [string, string] => [name, text]),
      ),
    ),
    body: hasBody ? await buffer(incoming) : undefined,
  });
}

export async function send(response: Response, outgoing: ServerResponse) {
  // The client has disconnected. `pipeline` would throw, because the stream is destroyed.
  if (outgoing.destroyed) return response.body?.cancel();
  const cookies = response.headers.getSetCookie();
  outgoing.writeHead(response.status, {
    ...Object.fromEntries(response.headers),
    ...(cookies.length > 0 && { 'set-cookie': cookies }),
  });
  // `pipeline` also cancels the body if the client disconnects.
  if (response.body)
    pipeline(Readable.fromWeb(response.body as ReadableStream), outgoing, () => {});
  else outgoing.end();
}
