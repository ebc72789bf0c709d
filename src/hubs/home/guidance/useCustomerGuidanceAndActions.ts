import { useRemoteSetting } from 'config/remote';
import { useCustomerGuidanceAndActionsQuery } from 'core/operations/customerGuidanceAndActions.generated';
import { useMemo, useState } from 'react';
import { useAppActions } from 'webPages/actions/appActions/useAppActions';
import { getCustomerGuidanceAndActions } from './highlights';
import { placeHighlights } from './priorityExperiments';
import { useCustomerGuidanceRagTile } from './serviceStatus/useCustomerGuidanceRagTile';
import {
  getTransformedCustomerActionsFromHighlights,
  getTransformedCustomerGuidanceFromHighlights,
} from './tiles';
import { usePriorityExperiment } from './usePriorityExperiment';

export const homeHighlights = {
  channel: 'ORVOAPP',
  customerGuidanceContext: 'HOMEPAGE_CUSTOMER_GUIDANCE',
  customerActionContext: 'HOMEPAGE_CUSTOMER_ACTIONS',
};

const none = { customerActions: [], customerGuidance: [] };

/**
 * Returns Home's action cards and updates. The gateway decides which ones to show, and content
 * defines what they open.
 */
export function useCustomerGuidanceAndActions() {
  const highlights = useCustomerGuidanceAndActionsQuery(homeHighlights, {
    select: getCustomerGuidanceAndActions,
  });
  const offered = highlights.data ?? none;

  const ids = [...offered.customerActions, ...offered.customerGuidance].map(
    ({ cta }) => cta?.id ?? '',
  );
  const hasIds = ids.length > 0;
  const appActions = useAppActions(ids, { enabled: hasIds });
  // Keeps the other highlights on the screen when one is added or removed, until the new links have
  // loaded.
  const [links, setLinks] = useState(appActions.data);
  if (appActions.data && appActions.data !== links) setLinks(appActions.data);
  const hasAppActions = !hasIds || appActions.isSuccess;

  // The experiment would move a missed payment to the updates, so it must not run without them.
  const showsUpdates = useRemoteSetting('FEATURE_FLAG_SHOW_CUSTOMER_GUIDANCE');
  const experiment = usePriorityExperiment(showsUpdates ? offered.customerGuidance : []);
  const { shouldShowRagTile, ragTile, isRagTileLoading } = useCustomerGuidanceRagTile();
  const statusTile = shouldShowRagTile ? ragTile : undefined;

  const data = useMemo(() => {
    const { actions, guidance } = placeHighlights(offered, experiment.priority);
    const updates = getTransformedCustomerGuidanceFromHighlights(guidance, links);
    return {
      customerActions: getTransformedCustomerActionsFromHighlights(actions, links),
      customerGuidance: statusTile ? [statusTile, ...updates] : updates,
    };
  }, [offered, experiment.priority, links, statusTile]);

  return {
    data,
    isLoading:
      highlights.isLoading ||
      (!links && appActions.isLoading) ||
      experiment.isLoading ||
      isRagTileLoading,
    isCustomerGuidanceLoading: highlights.isFetching,
    /** True if every request has succeeded, so that no highlight is missing from the lists. */
    hasLoaded: highlights.isSuccess && hasAppActions && experiment.isDecided,
  };
}
