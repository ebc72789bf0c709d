import { useFocusEffect } from '@react-navigation/native';
import { useAppSelector } from 'core/store';
import { type Experiment, selectExperiments } from 'core/store/experimentationSlice';
import { useCallback } from 'react';
import { useAnalytics } from '../analytics/useAnalytics';
import type { ExperimentName } from './ExperimentNames';
import {
  evaluateDecision,
  useCheckTrackingConsent,
  useDisabledExperiments,
} from './useExperimentRules';

type Options = {
  /** Adds the exposure to the queue that is sent with the next page view. True by default. */
  enableAepExperimentQueue?: boolean;
};

const find = (stored: readonly Experiment[], name: string) =>
  stored.find(({ experimentName }) => experimentName === name);

/**
 * Returns the decisions of these experiments, in the same order. An item is undefined until its
 * decision is known. Reports the customer's exposure each time the screen comes into focus.
 */
export function useExperiments(
  names: readonly ExperimentName[],
  { enableAepExperimentQueue = true }: Options = {},
) {
  const stored = useAppSelector(selectExperiments);
  const disabled = useDisabledExperiments();
  const canTrackExperiment = useCheckTrackingConsent();
  const { trackExperiment } = useAnalytics();

  // Both arrays are new on each render and would run the effect again, so the effect depends on
  // this string instead.
  const running = names.filter((name) => !disabled.includes(name)).join();
  useFocusEffect(
    useCallback(() => {
      if (!canTrackExperiment) return;
      for (const name of running.split(',')) {
        const experiment = find(stored, name);
        if (experiment) trackExperiment(experiment, enableAepExperimentQueue);
      }
    }, [running, stored, canTrackExperiment, trackExperiment, enableAepExperimentQueue]),
  );

  return names.map((name) => {
    const experiment = find(stored, name);
    if (!experiment) return undefined;
    const { decision, variables } = experiment;
    return { name, variables, canTrackExperiment, ...evaluateDecision(name, decision, disabled) };
  });
}

export const useExperiment = (name: ExperimentName, options?: Options) =>
  useExperiments([name], options)[0];
