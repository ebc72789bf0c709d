import { spawn } from 'node:child_process';
import { passTo } from '../stand-in/app';
import { serve } from '../stand-in/serve';
import { findFreePort } from './freePort';

// Phones need `HOST=0.0.0.0`, which opens control address and debugger to the whole network.
const host = process.env.HOST || undefined;
const port = await findFreePort(Number(process.env.PORT ?? 4000));
// Taken only seconds from now, so two starts at a time look for it from different ports on.
const scriptsPort = await findFreePort(port + 4081);

const { origin, standIn, close } = await serve({ port, host, app: passTo(scriptsPort) });

console.log('\n  Starting the app …');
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
    // Standard input belongs to this script: Ctrl-C stops both.
    stdio: ['ignore', 'pipe', 'inherit'],
    env: {
      ...process.env,
      EXPO_PUBLIC_STAND_IN_PORT: String(port),
      // One script for all: otherwise each screen is bundled, for seconds, when it is first opened.
      EXPO_NO_METRO_LAZY: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_NO_DEPENDENCY_VALIDATION: '1',
    },
  },
);

function greet() {
  console.log(`\n  Open ${origin} and sign in as one of the sample customers:\n`);
  for (const { fullName, about } of standIn.personas.list()) {
    console.log(`  ${fullName.padEnd(18)}${about}`);
  }
  console.log('\n  Ctrl-C stops everything.\n');
}

// Expo is ready once it names its own address, at which the operator's servers are missing.
expo.stdout.on('data', function awaitAddress(text: Buffer) {
  if (!text.includes(`:${scriptsPort}`)) return;
  greet();
  expo.stdout.off('data', awaitAddress).pipe(process.stdout);
});

function stop() {
  expo.kill('SIGINT');
  close();
}
process.once('SIGINT', stop);
process.once('SIGTERM', stop);
expo.once('exit', (code) => {
  close();
  process.exit(code ?? 0);
});
