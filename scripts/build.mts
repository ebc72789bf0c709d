import { spawnSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

// The web build for tests, benchmark and release: `npm run build -- [folder]`.
const [folder = 'dist/web'] = process.argv.slice(2);

const { status } = spawnSync(
  process.execPath,
  ['node_modules/expo/bin/cli', 'export', '--platform', 'web', '--output-dir', folder],
  { stdio: 'inherit', env: { ...process.env, EXPO_NO_TELEMETRY: '1' } },
);
if (status !== 0) process.exit(status ?? 1);

// The export gathers what late scripts share in one script, and loads that before the app. The
// login screen needs none of it, so the page only names it: see `loadSharedScriptFirst`.
const file = join(folder, 'index.html');
const page = readFileSync(file, 'utf8');
const [script, address] = page.match(/<script src="([^"]*\/__common-[^"]*)"[^>]*><\/script>/) ?? [];
if (script) {
  const name = `<meta name="shared-script" content="${address}" />`;
  writeFileSync(file, page.replace(script, '').replace('</head>', `${name}</head>`));
}
