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
  /** Whether its exposure may wait for the next page view. */
  enableAepExperimentQueue?: boolean;
};

const find = (stored: readonly Experiment[], name: string) =>
  stored.find(({ experimentName }) => experimentName === name);

/**
 * What was decided for this customer, name by name, once it is known. Each time the screen comes
 * into view, the customer counts as exposed to them.
 */
export function useExperiments(
  names: readonly ExperimentName[],
  { enableAepExperimentQueue = true }: Options = {},
) {
  const stored = useAppSelector(selectExperiments);
  const disabled = useDisabledExperiments();
  const canTrackExperiment = useCheckTrackingConsent();
  const { trackExperiment } = useAnalytics();

  // One text, because both lists are new at every drawing.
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
