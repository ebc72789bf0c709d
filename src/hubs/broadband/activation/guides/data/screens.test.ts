import type { ContentPod } from 'core/content';
import { readLibrary } from '../../../../../../stand-in/content/createContent';
import { findStep, OOPS, screens } from './screens';
import { ACTIVATING, type HubOnboardingScreenConfig } from './step';

const pages = readLibrary('en-gb')
  .filter(({ collection }) => collection === 'page')
  .map(({ fields }) => fields as { key: string; pods: ContentPod[] });

const podOf = ({ contentKey }: HubOnboardingScreenConfig) =>
  pages
    .find(({ key }) => key === contentKey.pageVariant)
    ?.pods.find(({ key }) => key === contentKey.pod.key);

function waysOn(step: HubOnboardingScreenConfig) {
  return step.type === 'ImageSelection'
    ? (podOf(step)?.media?.map(({ key = '' }) => key) ?? [])
    : step.buttons.map(({ nextScreen }) => nextScreen.nextScreen);
}

/** Returns every path from a step to the activation, in the order of the choices. */
function walk(key: string): string[][] {
  if (key === ACTIVATING) return [[]];
  return waysOn(findStep(key)).flatMap((next) => walk(next).map((rest) => [key, ...rest]));
}

// Two numbers for each type of phone socket: with a landline, then without.
const guides: [start: string, steps: number[], numbered: number[]][] = [
  ['SOGEA_INSTALLATION', [8, 7, 8, 7, 8, 7], [4, 3, 4, 3, 4, 3]],
  ['FTTC_INSTALLATION', [9, 8, 8, 7, 8, 7], [5, 4, 4, 3, 4, 3]],
  ['FTTP_PORT_WHAT_YOU_NEED', [8, 7], [4, 3]],
  ['SETTINGS_WILL_BE_COPIED', [10, 8], [6, 4]],
  ['WHAT_YOU_NEED', [9, 7], [6, 4]],
  ['ROI_WHAT_YOU_NEED', [8, 7], [5, 4]],
];

test.each(guides)(
  'the steps of every path from %s are numbered in order',
  (start, steps, numbered) => {
    const branches = walk(start);
    expect(branches.map(({ length }) => length)).toEqual(steps);
    expect(branches.map((keys) => keys.flatMap((key) => findStep(key).step ?? []))).toEqual(
      numbered.map((maximum) =>
        Array.from({ length: maximum }, (_, at) => ({ current: at + 1, maximum })),
      ),
    );
  },
);

test('every step except the error step is part of a guide', () => {
  const walked = new Set(guides.flatMap(([start]) => walk(start).flat()));
  expect(Object.keys(screens).filter((key) => !walked.has(key))).toEqual([OOPS]);
  expect(walked.size).toBe(93);
});

test('every step has its content, and every instruction has its number and diagram', () => {
  for (const key of Object.keys(screens)) {
    const step = findStep(key);
    const pod = podOf(step);
    const sections = step.contentKey.pod.section?.map((section) => section.key) ?? [];
    expect({
      key,
      heading: pod?.heading,
      sections: pod?.section?.map((section) => section.key),
      ...(step.type === 'Instructions' && { pictures: pod?.media?.length }),
    }).toEqual({
      key,
      heading: expect.stringMatching(step.step ? `^${step.step.current}\\. ` : /\w/),
      sections,
      ...(step.type === 'Instructions' && { pictures: 1 }),
    });
  }
});

test('only the guides for customers with a landline connect a phone', () => {
  for (const [start] of guides) {
    for (const [index, keys] of walk(start).entries()) {
      const connectsPhone = keys.some((key) =>
        podOf(findStep(key))?.heading?.includes('your phone'),
      );
      expect([keys.at(-1), connectsPhone]).toEqual([keys.at(-1), index % 2 === 0]);
    }
  }
});

test.each(['NO_SUCH_STEP', 'constructor', ACTIVATING])(
  'the key "%s" gives the error step',
  (key) => {
    expect(findStep(key)).toBe(screens[OOPS]);
  },
);
