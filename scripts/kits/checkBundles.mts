import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { madeUpRelease } from '../../environments/madeUpRelease';
import { kitPackages } from './packages';

// Bundles both phones without the kits and with them, and looks at what each bundle is made of.

const phones = ['android', 'ios'];

const kits = readdirSync('src/platform')
  .map((port) => `/src/platform/${port}/kit.ts`)
  .filter((kit) => existsSync(`.${kit}`));
const ofVendors = kitPackages.map((name) => `/node_modules/${name}/`);
const ofDevelopers = ['/src/developer/'];

const builds = [
  { shell: { ENVIRONMENT: 'local' }, holds: ofDevelopers, lacks: [...kits, ...ofVendors] },
  { shell: madeUpRelease, holds: kits, lacks: ofDevelopers },
];

function bundle(folder: string, shell: object) {
  const options = [...phones.flatMap((phone) => ['--platform', phone]), '--source-maps'];
  const { status } = spawnSync(
    process.execPath,
    ['node_modules/expo/bin/cli', 'export', ...options, '--output-dir', folder],
    { stdio: 'inherit', env: { ...process.env, ...shell } },
  );
  if (status !== 0) process.exit(status ?? 1);
}

const readSources = (folder: string): string[] =>
  readdirSync(folder)
    .filter((file) => file.endsWith('.map'))
    .flatMap((file) => JSON.parse(readFileSync(`${folder}/${file}`, 'utf8')).sources);

for (const { shell, holds, lacks } of builds) {
  const folder = `dist/phones/${shell.ENVIRONMENT}`;
  bundle(folder, shell);

  for (const phone of phones) {
    const sources = readSources(`${folder}/_expo/static/js/${phone}`);
    const isHeld = (path: string) => sources.some((source) => source.includes(path));
    const faults = [
      ...holds.filter((path) => !isHeld(path)).map((path) => `lacks ${path}`),
      ...lacks.filter(isHeld).map((path) => `holds ${path}`),
    ];
    for (const fault of faults) console.error(`"${shell.ENVIRONMENT}" for ${phone} ${fault}`);
    if (faults.length > 0) process.exitCode = 1;
  }
}
