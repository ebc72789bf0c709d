import { KovaRemoteConfig } from 'config/remote';
import { readNames } from 'config/remote/documents/names';
import { useAppSelector } from 'core/store';
import { selectExperiments } from 'core/store/experimentationSlice';
import type { ExperimentName } from './ExperimentNames';

type Options = {
  /** Whether its exposure may wait for the next page view. */
  enableAepExperimentQueue?: boolean;
};

/** What was decided for this customer, once it is known. */
export function useExperiment(name: ExperimentName, _options?: Options) {
  const experiment = useAppSelector(selectExperiments).find(
    ({ experimentName }) => experimentName === name,
  );
  if (!experiment) return;

  const isRemotelyDisabled = readNames(KovaRemoteConfig.DISABLED_EXPERIMENTS).includes(name);
  const { decision, variables } = experiment;
  return {
    decision,
    variables,
    isRemotelyDisabled,
    isDecisionOn: decision === 'on' && !isRemotelyDisabled,
  };
}
