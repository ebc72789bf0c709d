import { spawn } from 'node:child_process';
import { passTo } from '../stand-in/app';
import { serve } from '../stand-in/serve';
import { findFreePort } from './freePort';

const port = await findFreePort(Number(process.env.PORT ?? 4000));
const scriptsPort = await findFreePort(8081);

const { origin, standIn, close } = await serve({ port, app: passTo(scriptsPort) });

const expo = spawn(
  process.execPath,
  ['node_modules/expo/bin/cli', 'start', '--port', String(scriptsPort)],
  {
    // Standard input belongs to this script: Ctrl-C stops both.
    stdio: ['ignore', 'pipe', 'inherit'],
    env: { ...process.env, EXPO_PUBLIC_STAND_IN_PORT: String(port), EXPO_NO_TELEMETRY: '1' },
  },
);

expo.stdout.on('data', (text: Buffer) => process.stdout.write(text));
expo.stdout.once('data', () => {
  console.log(`\n  Open ${origin} and sign in as one of the sample customers:\n`);
  for (const { fullName, about } of standIn.personas.list()) {
    console.log(`  ${fullName.padEnd(18)}${about}`);
  }
  console.log();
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
