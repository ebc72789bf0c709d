import { spawnSync } from 'node:child_process';
import { splitSharedScript } from './sharedScripts/splitSharedScript';

// Creates the web build for tests and the benchmark: `npm run build -- [folder]`.
const [folder = 'dist/web'] = process.argv.slice(2);

const { status } = spawnSync(
  process.execPath,
  ['node_modules/expo/bin/cli', 'export', '--platform', 'web', '--output-dir', folder],
  { stdio: 'inherit', env: { ...process.env, EXPO_NO_TELEMETRY: '1' } },
);
if (status !== 0) process.exit(status ?? 1);

splitSharedScript(folder);
