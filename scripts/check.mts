import { spawn } from 'node:child_process';

type Step = {
  name: string;
  command: string;
  /** Returns the command that repeats what failed, based on the output, if that can be repeated. */
  repeat?: (output: string) => string | undefined;
  /** Matches the part of the output that is shown even if the step passes. */
  warning?: RegExp;
  /** Describes the progress, based on the output so far. */
  progress?: (output: string) => string;
};

const REPORT_INTERVAL = 20_000;

const count = (text: string, pattern: RegExp) => text.match(pattern)?.length ?? 0;

/**
 * On a busy machine, tests can run out of time, so repeats the files that failed, two at a time. Jest's
 * own option for this omits files that could not be compiled, and includes failures of earlier runs.
 */
function repeatTestFiles(output: string) {
  const files = new Set(output.match(/(?<=^FAIL .*)\S+\.test\.tsx?/gm));
  const isComplete = /^Ran all test suites/m.test(output);
  if (isComplete && files.size > 0)
    return `jest --maxWorkers=2 --runTestsByPath ${[...files].join(' ')}`;
}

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
      repeat: repeatTestFiles,
      progress: (output) => `${count(output, /^(PASS|FAIL) /gm)} files done`,
      // Shows what failed at the first attempt.
      warning: /^Summary of all failing tests\n(.*\n)+?(?=Test Suites:)/m,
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

async function run({ name, command, repeat, warning, progress }: Step) {
  const start = Date.now();
  const getSeconds = () => Math.round((Date.now() - start) / 1000);
  const output: Buffer[] = [];
  const read = () => Buffer.concat(output).toString();
  const reports = setInterval(
    () => console.log(`  … ${name}: ${progress?.(read()) ?? 'running'} (${getSeconds()} s)`),
    REPORT_INTERVAL,
  );

  const passes = (shellCommand: string) =>
    new Promise<boolean>((resolve) => {
      const child = spawn(shellCommand, {
        shell: true,
        env: { ...process.env, EXPO_NO_TELEMETRY: '1', NO_COLOR: '1', FORCE_COLOR: '0' },
      });
      child.stdout.on('data', (text) => output.push(text));
      child.stderr.on('data', (text) => output.push(text));
      child.on('close', (code) => resolve(code === 0));
    });

  let hasPassed = await passes(command);
  const secondCommand = hasPassed ? undefined : repeat?.(read());
  if (secondCommand) hasPassed = await passes(secondCommand);

  clearInterval(reports);
  console.log(`${hasPassed ? '✓' : '✗'} ${name} (${getSeconds()} s)`);
  const text = read();
  const shown = hasPassed ? warning && text.match(warning)?.[0] : text;
  if (shown) console.log(shown);
  return hasPassed;
}

const results: boolean[] = [];
for (const [index, group] of groups.entries()) {
  console.log(`\n${index + 1} of ${groups.length}: ${group.map(({ name }) => name).join('; ')}`);
  results.push(...(await Promise.all(group.map(run))));
}

const failed = results.filter((passed) => !passed).length;
console.log(`\n${results.length - failed} passed, ${failed} failed`);
process.exit(failed > 0 ? 1 : 0);
