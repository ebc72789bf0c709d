import { useAppDispatch, useAppSelector } from 'core/store';
import { DismissableNamespace, removeExpiredFromNamespace, uiSelector } from 'core/store/uiSlice';
import { useEffect, useRef } from 'react';
import { ExperimentNames } from 'telemetry/experiments/ExperimentNames';
import { useExperiment } from 'telemetry/experiments/useExperiment';
import type { CustomerGuidanceProps } from '../tiles';

export const railNamespace = DismissableNamespace.CUSTOMER_GUIDANCE_CAROUSEL;

/** Returns all updates on offer, and those of them that the customer has not dismissed. */
export function useShownUpdates(items: readonly CustomerGuidanceProps[], hasLoaded: boolean) {
  const dismissed = useAppSelector((state) =>
    uiSelector(state).getDismissedByNamespace(railNamespace),
  );
  const serviceChecker = useExperiment(ExperimentNames.SHOW_SERVICE_CHECKER_CUSTOMER_GUIDANCE_TILE);
  useExpiredDismissals(items, hasLoaded);

  const offered = items
    .filter((item) => item.analyticsElement !== 'service-checker' || serviceChecker?.isDecisionOn)
    .map((item, index) => ({ ...item, id: `${index}-${item.analyticsElement}` }));

  return {
    /** The ids are unique. Two updates that were raised at the same moment have the same name. */
    offered,
    shown: offered.filter((item) => !dismissed.includes(item.analyticsElement)),
  };
}

/** Removes the stored dismissals of updates that are no longer on offer. Does so only once. */
function useExpiredDismissals(items: readonly CustomerGuidanceProps[], hasLoaded: boolean) {
  const dispatch = useAppDispatch();
  const isDone = useRef(false);

  useEffect(() => {
    // An incomplete list would also remove dismissals of updates that are still on offer.
    if (!hasLoaded || isDone.current) return;
    isDone.current = true;
    const ids = items.map(({ analyticsElement }) => analyticsElement);
    dispatch(removeExpiredFromNamespace({ namespace: railNamespace, ids }));
  }, [items, hasLoaded, dispatch]);
}
