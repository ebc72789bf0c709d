import { Project } from 'core/gateway/schema';
import { useExperimentsQuery } from 'core/operations/experiments.generated';
import type { RootState } from 'core/store';
import { selectLastUpdateTime, setExperimentDecision } from 'core/store/experimentationSlice';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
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
  const store = useStore<RootState>();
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
  // The cache can still have the decision from the time when the customer was in this situation.
  const answer = enabled ? data?.experimentation?.experiments?.[0] : undefined;
  const result = evaluateDecision(name, answer?.decision, disabled);

  const { decision } = result;
  const isAllowed = canTrackExperiment && !result.isRemotelyDisabled;
  // Each fetch of all experiments replaces the stored decisions with those for no audience. Store this
  // one again at once, so that no screen shows or reports the other.
  useEffect(() => {
    if (!decision || !isAllowed) return;
    const keep = () => store.dispatch(setExperimentDecision({ experimentName: name, decision }));
    const getLastUpdate = () => selectLastUpdateTime(store.getState());
    let lastUpdate = getLastUpdate();
    keep();
    return store.subscribe(() => {
      if (getLastUpdate() === lastUpdate) return;
      lastUpdate = getLastUpdate();
      keep();
    });
  }, [name, decision, isAllowed, store]);
  useEffect(() => {
    if (!decision || !isAllowed) return;
    trackExperiment({ experimentName: name, decision }, enableAepExperimentQueue);
  }, [name, decision, isAllowed, trackExperiment, enableAepExperimentQueue]);

  // What is already visible does not wait for a retry.
  return { name, isLoading: isLoading && !isFetched, canTrackExperiment, ...result };
}
