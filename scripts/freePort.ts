import { createServer } from 'node:net';

const isFree = (port: number, host?: string) =>
  new Promise<boolean>((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, host, () => probe.close(() => resolve(true)));
  });

/** Returns the first free port, starting at `port`. */
export async function findFreePort(port: number): Promise<number> {
  // On a Mac, a server for the whole network can start although one for this machine has the port.
  const areFree = (await isFree(port)) && (await isFree(port, '127.0.0.1'));
  return areFree ? port : findFreePort(port + 1);
}
