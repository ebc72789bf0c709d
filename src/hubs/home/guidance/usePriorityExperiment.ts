import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { EventAction } from 'helpers/events';
import { useEffect, useEffectEvent, useMemo } from 'react';
import { useDisabledExperiments } from 'telemetry/experiments/useExperimentRules';
import { useExperimentWithAudience } from 'telemetry/experiments/useExperimentWithAudience';
import type { GuidanceHighlight } from './highlights';
import { getPriorityExperiment, PRIORITY_EXPERIMENTS } from './priorityExperiments';

/** Runs the one experiment that applies to these updates, if any, and reports its decision. */
export function usePriorityExperiment(guidance: readonly GuidanceHighlight[]) {
  const { emitEvent } = useDataLayer();
  const chosen = getPriorityExperiment(guidance, useDisabledExperiments());
  const { name, audience } = chosen ?? PRIORITY_EXPERIMENTS[0];
  const { decision, isDecisionOn, isLoading } = useExperimentWithAudience({
    name,
    audience: chosen?.audience,
    enabled: !!chosen,
  });

  const report = useEffectEvent((experimentName: string, experimentDecision?: string) =>
    emitEvent(EventAction.APP_EVENT, 'customerGuidanceAndActions', {
      experimentName,
      experimentAudience: audience,
      experimentDecision,
    }),
  );
  useEffect(() => {
    if (chosen && !isLoading) report(chosen.name, decision);
  }, [chosen, isLoading, decision]);

  const priority = useMemo(
    () => chosen && { guidanceKey: chosen.guidanceKey, isOn: isDecisionOn },
    [chosen, isDecisionOn],
  );
  return { priority, isLoading, isDecided: !chosen || decision !== undefined };
}
