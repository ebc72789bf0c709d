import { spawn } from 'node:child_process';

type Step = { name: string; command: string };

const expo = 'node node_modules/expo/bin/cli';

/** Everything that has to hold before a change lands. Steps of one group run side by side. */
const groups: Step[][] = [
  [
    {
      name: 'generated code is up to date',
      command: 'graphql-codegen --config codegen.ts --check',
    },
    { name: 'types', command: 'npm run --silent types' },
    { name: 'format and lint', command: 'biome ci --error-on-warnings .' },
    { name: 'rooms', command: 'depcruise src stand-in' },
    { name: 'nothing unused', command: 'knip' },
  ],
  [{ name: 'unit and component tests', command: 'jest' }],
  [
    { name: 'web build', command: 'npm run --silent build' },
    { name: 'gallery', command: 'ENTRY=gallery npm run --silent build -- dist/gallery' },
  ],
  [
    { name: 'journeys in the browser', command: 'playwright test' },
    {
      name: 'phone bundles',
      command: `${expo} export --platform android --platform ios --output-dir dist/phones`,
    },
  ],
];

function run({ name, command }: Step): Promise<boolean> {
  const start = Date.now();
  return new Promise((resolve) => {
    const output: Buffer[] = [];
    const child = spawn(command, {
      shell: true,
      env: { ...process.env, EXPO_NO_TELEMETRY: '1', NO_COLOR: '1' },
    });
    child.stdout.on('data', (text) => output.push(text));
    child.stderr.on('data', (text) => output.push(text));
    child.on('close', (code) => {
      const seconds = Math.round((Date.now() - start) / 1000);
      console.log(`${code === 0 ? '✓' : '✗'} ${name} (${seconds} s)`);
      if (code !== 0) console.log(Buffer.concat(output).toString());
      resolve(code === 0);
    });
  });
}

const results: boolean[] = [];
for (const group of groups) results.push(...(await Promise.all(group.map(run))));

const failed = results.filter((passed) => !passed).length;
console.log(`\n${results.length - failed} passed, ${failed} failed`);
process.exit(failed > 0 ? 1 : 0);
