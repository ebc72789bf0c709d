import { ACTIVATING, content, type HubOnboardingScreenConfig, leadsTo, type Steps } from './step';

type Instruction = Pick<HubOnboardingScreenConfig, 'variant' | 'customImageHeight'> & {
  pod: string;
  section?: string;
};

/**
 * A series of numbered instructions. All instructions are on one content page, so they all load
 * before the customer unplugs a cable.
 */
export type StepSet = [page: string, instructions: readonly Instruction[]];

export const plain = (pod: string): Instruction => ({ pod });
export const subtitled = (pod: string): Instruction => ({ pod, variant: 'Subtitle' });
export const closing = (pod: string): Instruction => ({
  pod,
  variant: 'SubtitleWarning',
  section: 'zuviz3.AdditionalSectionInfo',
});

const keyOf = (set: string, number: number) => `${set}_STEP_${number}`;

/**
 * Creates the steps of each set. The position of an instruction determines its number and the step
 * that follows.
 */
export const toSteps = (sets: Record<string, StepSet>): Steps =>
  Object.fromEntries(
    Object.entries(sets).flatMap(([set, [page, instructions]]) =>
      instructions.map(({ pod, section, ...look }, index) => {
        const step = { current: index + 1, maximum: instructions.length };
        const next = step.current < step.maximum ? keyOf(set, step.current + 1) : ACTIVATING;
        const record: HubOnboardingScreenConfig = {
          type: 'Instructions',
          buttons: [leadsTo(next)],
          contentKey: section ? content(page, pod, section) : content(page, pod),
          step,
          ...look,
        };
        return [keyOf(set, step.current), record];
      }),
    ),
  );
