import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { madeUpRelease } from '../../environments/madeUpRelease';
import { kitPackages } from './packages';

// Creates bundles for Android and iOS, both with and without the vendor kits, and checks which
// source files each bundle contains. The bundles are not minified or optimised, because that would
// take most of the time and not change the result.

const phones = ['android', 'ios'];

const kits = readdirSync('src/platform')
  .map((port) => `/src/platform/${port}/kit.ts`)
  .filter((kit) => existsSync(`.${kit}`));
const ofVendors = kitPackages.map((name) => `/node_modules/${name}/`);
const ofDevelopers = ['/src/developer/'];

// Hermes compiles only one bundle of each build. Together, these cover both platforms.
const builds = [
  {
    shell: { ENVIRONMENT: 'local' },
    holds: ofDevelopers,
    lacks: [...kits, ...ofVendors],
    compiled: 'ios',
  },
  { shell: madeUpRelease, holds: kits, lacks: ofDevelopers, compiled: 'android' },
];

const system = { darwin: 'osx', win32: 'win64' }[process.platform as string] ?? 'linux64';
const hermes = `node_modules/hermes-compiler/hermesc/${system}-bin/hermesc`;

function run(program: string, options: string[], shell?: object) {
  const { status } = spawnSync(program, options, {
    stdio: 'inherit',
    env: { ...process.env, ...shell },
  });
  if (status !== 0) process.exit(status ?? 1);
}

function bundle(folder: string, shell: object) {
  const options = [
    ...phones.flatMap((phone) => ['--platform', phone]),
    ...['--no-bytecode', '--no-minify', '--source-maps', '--output-dir', folder],
  ];
  run(process.execPath, ['node_modules/expo/bin/cli', 'export', ...options], shell);
}

function findScript(folder: string, phone: string) {
  const scripts = `${folder}/_expo/static/js/${phone}`;
  return `${scripts}/${readdirSync(scripts).find((file) => file.endsWith('.js'))}`;
}

for (const { shell, holds, lacks, compiled } of builds) {
  const folder = `dist/phones/${shell.ENVIRONMENT}`;
  bundle(folder, shell);
  const output = ['-emit-binary', '-out', `${folder}/${compiled}.hbc`];
  run(hermes, ['-O0', '-w', ...output, findScript(folder, compiled)]);

  for (const phone of phones) {
    const map = readFileSync(`${findScript(folder, phone)}.map`, 'utf8');
    const sources: string[] = JSON.parse(map).sources;
    const isHeld = (path: string) => sources.some((source) => source.includes(path));
    const faults = [
      ...holds.filter((path) => !isHeld(path)).map((path) => `lacks ${path}`),
      ...lacks.filter(isHeld).map((path) => `holds ${path}`),
    ];
    for (const fault of faults) console.error(`"${shell.ENVIRONMENT}" for ${phone} ${fault}`);
    if (faults.length > 0) process.exitCode = 1;
  }
}
