import { readFile } from 'node:fs/promises';
import { type IncomingMessage, type ServerResponse, request as sendRequest } from 'node:http';
import { connect, type Socket } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { gzipSync } from 'node:zlib';

/** Serves the app itself, at the same address as the operator's servers. */
export type AppServer = {
  respond(incoming: IncomingMessage, outgoing: ServerResponse): void;
  upgrade?(incoming: IncomingMessage, socket: Socket, head: Buffer): void;
};

const types: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};
const packed = new Set(['.css', '.html', '.js', '.json', '.svg', '.ttf']);

/** Serves a production build. Paths without a file extension return the app's own page. */
export function serveFolder(folder: string): AppServer {
  // Compressing takes longer than sending, so each file is compressed once.
  const bodies = new Map<string, Buffer>();

  async function readBody(file: string) {
    const content = await readFile(file);
    const body = packed.has(extname(file)) ? gzipSync(content) : content;
    bodies.set(file, body);
    return body;
  }

  return {
    async respond(incoming, outgoing) {
      try {
        const { pathname } = new URL(incoming.url ?? '/', 'http://app');
        const page = join(folder, 'index.html');
        const wanted = extname(pathname)
          ? join(folder, normalize(decodeURIComponent(pathname)))
          : page;
        const body = bodies.get(wanted) ?? (await readBody(wanted));
        const type = extname(wanted);
        outgoing.writeHead(200, {
          'content-type': types[type] ?? 'application/octet-stream',
          'cache-control': wanted === page ? 'no-cache' : 'public, max-age=31536000, immutable',
          ...(packed.has(type) && { 'content-encoding': 'gzip' }),
        });
        outgoing.end(body);
      } catch {
        outgoing.writeHead(404).end('No such file');
      }
    },
  };
}

/** Forwards requests and WebSocket connections to the development server that bundles the app. */
export function proxyTo(port: number): AppServer {
  const headersFor = ({ headers }: IncomingMessage) => ({
    ...headers,
    host: `localhost:${port}`,
    // The development server accepts only requests from its own origin, so replace ours with it.
    // Requests from other sites keep their origin and are rejected.
    ...(headers.origin === `http://${headers.host}` && { origin: `http://localhost:${port}` }),
  });

  return {
    respond(incoming, outgoing) {
      const { method, url: path } = incoming;
      const onward = sendRequest(
        { port, method, path, headers: headersFor(incoming) },
        (response) => {
          outgoing.writeHead(response.statusCode ?? 502, response.headers);
          response.pipe(outgoing);
        },
      );
      onward.on('error', () =>
        outgoing.writeHead(502, { refresh: '1' }).end('The app is still being built.'),
      );
      incoming.pipe(onward);
    },

    upgrade(incoming, socket, head) {
      const onward = connect(port, 'localhost', () => {
        const headers = Object.entries(headersFor(incoming)).map(
          ([key, text]) => `${key}: ${text}`,
        );
        onward.write([`GET ${incoming.url} HTTP/1.1`, ...headers, '', ''].join('\r\n'));
        onward.write(head);
        socket.pipe(onward).pipe(socket);
      });
      onward.on('error', () => socket.destroy());
      socket.on('error', () => onward.destroy());
    },
  };
}
