import { createServer } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import type { AppServer } from './app';
import { createStandIn, root } from './createStandIn';
import { AnswerLost, ConnectionDropped } from './faults';
import { json, send, toRequest } from './http';

// A browser that has heard nothing at all sends its request again, unnoticed by the app.
const brokenOffAnswer = 'HTTP/1.1 200 OK\r\ncontent-length: 1\r\n\r\n';

type Options = {
  app: AppServer;
  /** 0 takes any free port. */
  port?: number;
  /** Only this machine is served, unless another of its addresses is named. */
  host?: string;
};

/** Opens the operator's servers and the app at one address. */
export async function serve({ app, port = 0, host = '127.0.0.1' }: Options) {
  const standIn = createStandIn();

  const server = createServer(async (incoming, outgoing) => {
    if (!incoming.url?.startsWith(`${root}/`)) return app.answer(incoming, outgoing);
    try {
      await send(await standIn.answer(toRequest(incoming)), outgoing);
    } catch (failure) {
      if (failure instanceof AnswerLost) return void incoming.socket.end(brokenOffAnswer);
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
