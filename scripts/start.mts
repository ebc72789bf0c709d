import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { get } from 'node:http';
import { networkInterfaces } from 'node:os';
import { text } from 'node:stream/consumers';
import { setTimeout } from 'node:timers/promises';
import { noop } from 'helpers/values';
import { proxyTo } from '../stand-in/app';
import { serve } from '../stand-in/serve';
import { findFreePort } from './freePort';

// Phones need `HOST=0.0.0.0`, which makes the control address and the debugger available to the
// whole network. Ignore other values, because some shells and tools set the variable themselves.
const host = process.env.HOST === '0.0.0.0' ? '0.0.0.0' : undefined;

async function serveAtFreePort(firstPort: number) {
  for (let port = firstPort; ; port++) {
    port = await findFreePort(port);
    // Expo only occupies this port after a few seconds, so a second copy of this script would also
    // find it free. The copies still choose different ports, because each copy begins its search at
    // a different port.
    const scriptsPort = await findFreePort(port + 4081);
    try {
      return { port, scriptsPort, ...(await serve({ port, host, app: proxyTo(scriptsPort) })) };
    } catch (failure) {
      // Another copy was faster.
      if (!String(failure).includes('EADDRINUSE')) throw failure;
    }
  }
}

const { port, scriptsPort, origin, standIn, close } = await serveAtFreePort(
  Number(process.env.PORT ?? 4000),
);

// The app reports errors, such as missing content and buttons that open nothing, only to the log
// service. Print the messages, but not their details, which can be long.
standIn.logs.watch((entry) => {
  const { level, message } = entry as { level?: string; message?: string };
  if (level === 'error') console.error(`The app reports: ${message}`);
});

console.log('\n  Starting the app. The first time, this takes up to a minute …\n');
const expo = spawn(
  process.execPath,
  [
    'node_modules/expo/bin/cli',
    'start',
    '--port',
    String(scriptsPort),
    host ? '--lan' : '--localhost',
  ],
  {
    // This script handles standard input, so Ctrl-C stops both processes.
    stdio: ['ignore', 'pipe', 'inherit'],
    env: {
      ...process.env,
      EXPO_PUBLIC_STAND_IN_PORT: String(port),
      // Create one bundle. Otherwise each screen takes some seconds to bundle when it is first
      // opened.
      EXPO_NO_METRO_LAZY: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_NO_DEPENDENCY_VALIDATION: '1',
      // Otherwise, Expo downloads a debugger, which only phones need.
      EXPO_UNSTABLE_HEADLESS: host ? '0' : '1',
    },
  },
);

/** The addresses at which other devices in the network can open the app. */
const listNetworkAddresses = () =>
  Object.values(networkInterfaces())
    .flatMap((addresses = []) => addresses)
    .filter(({ family, internal }) => family === 'IPv4' && !internal)
    .map(({ address }) => `http://${address}:${port}`);

function greet() {
  if (host) console.log(`\n  On another device, open ${listNetworkAddresses().join(' or ')}`);
  console.log(`\n  Open ${origin} and sign in as one of the sample customers:\n`);
  for (const { fullName, about } of standIn.personas.list()) {
    console.log(`  ${fullName.padEnd(18)}${about}`);
  }
  console.log('\n  Ctrl-C stops everything.\n');
}

/** Requests a page or a script from Expo. Bundling can take minutes, so there is no timeout. */
async function load(path: string) {
  const [response] = await once(get(`http://localhost:${scriptsPort}${path}`), 'response');
  return { isOk: response.statusCode === 200, body: await text(response) };
}

/**
 * Bundles the app before anybody opens it. Otherwise, the browser would show nothing but the logo
 * until Expo has finished.
 */
async function bundle() {
  const page = await load('/');
  const [, script = ''] = /<script src="([^"]+)"/.exec(page.body) ?? [];
  const { isOk } = await load(script);
  // Expo prints the result, or the error, a moment after its response.
  await setTimeout(500);
  if (expo.killed) return;
  if (!isOk) console.log('\n  The app has the error above. Once you have corrected it:');
  greet();
}

// Expo is ready when it prints its own address. Do not show that line: the operator's servers are
// not available there.
expo.stdout.on('data', function awaitAddress(output: Buffer) {
  if (!output.includes(`:${scriptsPort}`)) return;
  expo.stdout.off('data', awaitAddress).pipe(process.stdout);
  // Requests fail only if Expo has ended. Then this script ends, too.
  bundle().catch(noop);
});

function stop() {
  // Expo ignores other signals while it starts.
  expo.kill('SIGKILL');
  close();
}
process.once('SIGINT', stop);
process.once('SIGTERM', stop);
expo.once('exit', (code) => {
  close();
  process.exit(code ?? 0);
});
