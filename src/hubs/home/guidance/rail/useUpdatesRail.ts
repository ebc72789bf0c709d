import { useRemoteSetting } from 'config/remote';
import { useHasElapsed } from 'core/loading/useHasElapsed';
import { LOADING_TIMEOUT } from 'helpers/timeLimits';
import { ExperimentAudiences, ExperimentNames } from 'telemetry/experiments/ExperimentNames';
import { useExperimentWithAudience } from 'telemetry/experiments/useExperimentWithAudience';
import type { useCustomerGuidanceAndActions } from '../useCustomerGuidanceAndActions';
import { useRefreshGuidanceTileOnFocus } from './useRefreshGuidanceTileOnFocus';
import { useRewording } from './useRewording';

/** Decides where on Home the updates are shown, and returns the carousel's props. */
export function useUpdatesRail(highlights: ReturnType<typeof useCustomerGuidanceAndActions>) {
  const { data, hasLoaded, isCustomerGuidanceLoading } = highlights;
  const { setRefreshGuidanceTileOnFocus } = useRefreshGuidanceTileOnFocus();

  const hasGuidance = data.customerGuidance.length > 0;
  const { isDecisionOn, isLoading } = useExperimentWithAudience({
    name: ExperimentNames.CHANGE_GUIDANCE_RAIL_PLACEMENT,
    audience: hasGuidance ? ExperimentAudiences.HAS_CUSTOMER_GUIDANCE : undefined,
    enabled: hasGuidance,
  });
  const hasTimedOut = useHasElapsed(LOADING_TIMEOUT, isLoading);
  const isShown = useRemoteSetting('FEATURE_FLAG_SHOW_CUSTOMER_GUIDANCE');
  const rewording = useRewording(data.customerGuidance, isShown);

  return {
    isLoading: isLoading || rewording.isLoading,
    isAboveHero: isShown && isDecisionOn,
    isInBody: isShown && !isDecisionOn && (!isLoading || hasTimedOut),
    props: {
      items: rewording.reworded,
      hasLoaded: hasLoaded && !rewording.isLoading,
      // Nothing appears, not even the spinner, until the wording of the updates is known.
      isCustomerGuidanceLoading: isCustomerGuidanceLoading && !rewording.isLoading,
      setShouldRefreshOnFocus: setRefreshGuidanceTileOnFocus,
      testID: 'customer-guidance-carousel',
    },
  };
}
