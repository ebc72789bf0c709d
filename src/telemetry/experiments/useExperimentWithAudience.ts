import { Project } from 'core/gateway/schema';
import { useExperimentsQuery } from 'core/operations/experiments.generated';
import { useAppDispatch } from 'core/store';
import { setExperimentDecision } from 'core/store/experimentationSlice';
import { useEffect } from 'react';
import { useAnalytics } from '../analytics/useAnalytics';
import type { ExperimentAudience, ExperimentName } from './ExperimentNames';
import { readPopulators } from './readPopulators';
import {
  evaluateDecision,
  useCheckTrackingConsent,
  useDisabledExperiments,
} from './useExperimentRules';

type Options = {
  name: ExperimentName;
  audience?: ExperimentAudience;
  enableAepExperimentQueue?: boolean;
  withPopulators?: boolean;
  enabled?: boolean;
};

/**
 * Fetches an experiment's decision for the customer's current situation. Reports their exposure as
 * soon as the decision arrives.
 */
export function useExperimentWithAudience({
  name,
  audience,
  enableAepExperimentQueue = true,
  withPopulators = false,
  enabled = true,
}: Options) {
  const dispatch = useAppDispatch();
  const { trackExperiment } = useAnalytics();
  const canTrackExperiment = useCheckTrackingConsent();
  const disabled = useDisabledExperiments();

  const populators = withPopulators ? readPopulators() : undefined;
  const { data, isLoading, isFetched } = useExperimentsQuery(
    {
      input: {
        experimentNames: [name],
        project: Project.VeDezoZaz,
        audience: { populators, attributes: { context: audience } },
      },
    },
    { enabled },
  );
  const result = evaluateDecision(
    name,
    data?.experimentation?.experiments?.[0]?.decision,
    disabled,
  );

  const { decision } = result;
  const isAllowed = canTrackExperiment && !result.isRemotelyDisabled;
  useEffect(() => {
    if (!decision || !isAllowed) return;
    const experiment = { experimentName: name, decision };
    dispatch(setExperimentDecision(experiment));
    trackExperiment(experiment, enableAepExperimentQueue);
  }, [name, decision, isAllowed, dispatch, trackExperiment, enableAepExperimentQueue]);

  // What is already visible does not wait for a retry.
  return { name, isLoading: isLoading && !isFetched, canTrackExperiment, ...result };
}
