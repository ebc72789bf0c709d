import { spawn } from 'node:child_process';

type Step = {
  name: string;
  command: string;
  /** Matches the part of the output that is shown even if the step passes. */
  warning?: RegExp;
  /** Describes the progress, based on the output so far. */
  progress?: (output: string) => string;
};

const REPORT_INTERVAL = 20_000;

const count = (text: string, pattern: RegExp) => text.match(pattern)?.length ?? 0;

/** All checks that a change must pass. The steps of a group run in parallel. */
const groups: Step[][] = [
  [
    {
      name: 'generated code is up to date',
      command: 'graphql-codegen --config codegen.ts --check',
    },
    { name: 'types', command: 'npm run --silent types' },
    { name: 'format and lint', command: 'biome ci --error-on-warnings .' },
    { name: 'rooms', command: 'depcruise src stand-in' },
    { name: 'file names', command: 'node --import tsx scripts/checkFileNames.mts' },
    { name: 'nothing unused', command: 'knip' },
  ],
  [
    {
      name: 'unit and component tests',
      // Restart a worker that has grown, so that the tests also pass on a machine with little memory.
      command: 'jest --workerIdleMemoryLimit=1GB',
      progress: (output) => `${count(output, /^(PASS|FAIL) /gm)} files done`,
    },
  ],
  [
    { name: 'web build', command: 'npm run --silent build' },
    { name: 'gallery', command: 'ENTRY=gallery npm run --silent build -- dist/gallery' },
  ],
  [
    {
      name: 'phone bundles, without the kits and with them',
      command: 'node --import tsx scripts/kits/checkBundles.mts',
    },
  ],
  // The browser tests run alone, because a browser can miss events on a busy machine.
  [
    {
      name: 'journeys in the browser',
      command: 'playwright test',
      progress: (output) =>
        `${count(output, /^ +[✓✘] /gm)} of ${/Running (\d+) tests/.exec(output)?.[1] ?? 'all'} done`,
      // Shows the tests that passed only at the second attempt.
      warning: /^ +\d+ flaky(\n {4}.+)+/m,
    },
  ],
];

function run({ name, command, warning, progress }: Step): Promise<boolean> {
  const start = Date.now();
  const getSeconds = () => Math.round((Date.now() - start) / 1000);
  return new Promise((resolve) => {
    const output: Buffer[] = [];
    const child = spawn(command, {
      shell: true,
      env: { ...process.env, EXPO_NO_TELEMETRY: '1', NO_COLOR: '1', FORCE_COLOR: '0' },
    });
    child.stdout.on('data', (text) => output.push(text));
    child.stderr.on('data', (text) => output.push(text));
    const read = () => Buffer.concat(output).toString();
    const reports = setInterval(
      () => console.log(`  … ${name}: ${progress?.(read()) ?? 'running'} (${getSeconds()} s)`),
      REPORT_INTERVAL,
    );

    child.on('close', (code) => {
      clearInterval(reports);
      console.log(`${code === 0 ? '✓' : '✗'} ${name} (${getSeconds()} s)`);
      const text = read();
      const shown = code === 0 ? warning && text.match(warning)?.[0] : text;
      if (shown) console.log(shown);
      resolve(code === 0);
    });
  });
}

const results: boolean[] = [];
for (const [index, group] of groups.entries()) {
  console.log(`\n${index + 1} of ${groups.length}: ${group.map(({ name }) => name).join('; ')}`);
  results.push(...(await Promise.all(group.map(run))));
}

const failed = results.filter((passed) => !passed).length;
console.log(`\n${results.length - failed} passed, ${failed} failed`);
process.exit(failed > 0 ? 1 : 0);
