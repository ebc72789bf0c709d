import { createServer } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import type { AppServer } from './app';
import { createStandIn, root } from './createStandIn';
import { ConnectionDropped, ResponseLost } from './faults';
import { json, send, toRequest } from './http';

// If a connection closes before the response begins, browsers silently repeat the request. Sending
// the start of a response prevents that, so the app sees the failure.
const incompleteResponse = 'HTTP/1.1 200 OK\r\ncontent-length: 1\r\n\r\n';

type Options = {
  app: AppServer;
  /** 0 uses any free port. */
  port?: number;
  /** The network address to listen on. By default, only this computer can connect. */
  host?: string;
};

/** Starts a server for the operator's services and the app, at a single address. */
export async function serve({ app, port = 0, host = '127.0.0.1' }: Options) {
  const standIn = createStandIn();

  // By default, Node answers with 408 if a client is too busy to send its request within a minute.
  const server = createServer({ requestTimeout: 0 }, async (incoming, outgoing) => {
    if (!incoming.url?.startsWith(`${root}/`)) return app.respond(incoming, outgoing);
    try {
      await send(await standIn.respond(await toRequest(incoming)), outgoing);
    } catch (failure) {
      // The client cancelled the request before all of it had arrived. No service has seen it.
      if (!incoming.complete) return;
      if (failure instanceof ResponseLost) return void incoming.socket.end(incompleteResponse);
      if (failure instanceof ConnectionDropped) return void incoming.socket.destroy();
      console.error(failure);
      await send(json({ message: String(failure) }, 500), outgoing);
    }
  });
  server.on('upgrade', (incoming, socket, head) =>
    app.upgrade ? app.upgrade(incoming, socket as Socket, head) : socket.destroy(),
  );

  await new Promise<void>((resolve, reject) => {
    server.once('error', reject).listen(port, host, resolve);
  });

  return {
    standIn,
    origin: `http://localhost:${(server.address() as AddressInfo).port}`,
    close: () => {
      server.closeAllConnections();
      server.close();
    },
  };
}
