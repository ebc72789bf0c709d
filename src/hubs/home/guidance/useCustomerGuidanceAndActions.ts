import { keepPreviousData } from '@tanstack/react-query';
import { useCustomerGuidanceAndActionsQuery } from 'core/operations/customerGuidanceAndActions.generated';
import { useAppActions } from 'web/actions/appActions/useAppActions';
import { getCustomerGuidanceAndActions } from './highlights';
import { placeHighlights } from './priorityExperiments';
import {
  getTransformedCustomerActionsFromHighlights,
  getTransformedCustomerGuidanceFromHighlights,
} from './tiles';
import { usePriorityExperiment } from './usePriorityExperiment';

const homeHighlights = {
  channel: 'ORVOAPP',
  customerGuidanceContext: 'HOMEPAGE_CUSTOMER_GUIDANCE',
  customerActionContext: 'HOMEPAGE_CUSTOMER_ACTIONS',
};

/** The action cards and updates of Home: the gateway says which, the editors where they lead. */
export function useCustomerGuidanceAndActions({ enabled = true } = {}) {
  const highlights = useCustomerGuidanceAndActionsQuery(homeHighlights, {
    select: getCustomerGuidanceAndActions,
    enabled,
  });
  const { customerActions: actions = [], customerGuidance: guidance = [] } = highlights.data ?? {};

  const ids = [...actions, ...guidance].map(({ cta }) => cta?.id ?? '');
  const hasIds = ids.length > 0;
  // When one highlight comes or goes, the others stay on the screen.
  const appActions = useAppActions(ids, { enabled: hasIds, placeholderData: keepPreviousData });
  const hasAppActions = !hasIds || (appActions.isSuccess && !appActions.isPlaceholderData);

  const experiment = usePriorityExperiment(guidance);
  const placed = placeHighlights({ actions, guidance }, experiment.priority);
  const updates = getTransformedCustomerGuidanceFromHighlights(placed.guidance, appActions.data);

  return {
    data: {
      customerActions: getTransformedCustomerActionsFromHighlights(placed.actions, appActions.data),
      customerGuidance: updates,
    },
    isLoading: highlights.isLoading || appActions.isLoading || experiment.isLoading,
    isCustomerGuidanceLoading: highlights.isFetching,
    /** Nothing is missing from the lists for want of an answer. */
    hasLoaded: highlights.isSuccess && hasAppActions && experiment.isDecided,
    refetch() {
      if (enabled) highlights.refetch();
      if (hasIds) appActions.refetch();
    },
  };
}
