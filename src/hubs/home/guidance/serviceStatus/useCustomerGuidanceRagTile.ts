import { useNotification } from 'content/notifications/useNotification';
import { RagStatusType } from 'core/gateway/schema';
import { useToday } from 'core/loading/useToday';
import { useServiceCheck } from 'core/serviceCheck/useServiceCheck';
import { useMemo } from 'react';
import { ExperimentAudiences, ExperimentNames } from 'telemetry/experiments/ExperimentNames';
import { useExperimentWithAudience } from 'telemetry/experiments/useExperimentWithAudience';
import { useAppActions } from 'webPages/actions/appActions/useAppActions';
import { getTransformedRagTile, RAG_STATUS_NOTIFICATION_IDS, shouldShowRagTile } from './ragTile';

/** Returns the update about a problem with the customer's services. */
export function useCustomerGuidanceRagTile() {
  const service = useServiceCheck();
  const { check } = service;
  // The status is grey until the check has finished. Without `isSettled`, grey would count as
  // trouble, and every customer would take part in the experiment.
  const hasTrouble = service.isSettled && check.ragStatus !== RagStatusType.Green;

  const experiment = useExperimentWithAudience({
    name: ExperimentNames.RAG_STATUS_GUIDANCE_TILE,
    audience: hasTrouble ? ExperimentAudiences.HAS_NON_GREEN_RAG_STATUS : undefined,
    withPopulators: true,
    enabled: hasTrouble,
  });
  const isShown =
    hasTrouble &&
    !experiment.isRemotelyDisabled &&
    shouldShowRagTile(check.ragStatus, experiment.decision);

  const id = RAG_STATUS_NOTIFICATION_IDS[check.ragStatus] ?? '';
  const notifications = useNotification([id], { enabled: isShown });
  const appActions = useAppActions(['service-checker'], { enabled: isShown });

  const isRagTileLoading = [service, experiment, notifications, appActions].some(
    ({ isLoading }) => isLoading,
  );
  const today = useToday();
  const ragTile = useMemo(
    () => getTransformedRagTile(notifications.data?.[0], appActions.data?.[0], check, today),
    [notifications.data, appActions.data, check, today],
  );

  return {
    shouldShowRagTile: isShown,
    ragTile: isRagTileLoading ? undefined : ragTile,
    isRagTileLoading,
  };
}
