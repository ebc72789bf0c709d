import { useContentStackPageVariant, useContentStackPod } from 'content/queries';
import { useAppSelector } from 'core/store';
import { DismissableNamespace, TaskListStatus, uiSelector } from 'core/store/uiSlice';
import { selectUserConsents } from 'core/store/userSlice';
import { isValidTaskListId } from 'core/taskLists/isValidTaskListId';
import { taskListIdToAnalyticsMap } from 'core/taskLists/taskListIdToAnalyticsMap';
import { useTaskListCleanup } from 'core/taskLists/useTaskListCleanup';
import { sections } from 'helpers/analyticsKeys';
import { useMemo } from 'react';
import { format } from 'telemetry/analytics/tiles';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import { useTarget } from 'telemetry/personalisation/useTarget';

const TASKLIST_MODAL_POD_KEY = '.modal';

/**
 * Returns the checklist that the personalisation service chose for the customer, with their
 * progress.
 */
export function useTaskListEntry() {
  const { getIndividualTargetContent, isLoading: isChoosing } = useTarget();
  const { adobeTargetConsent } = useAppSelector(selectUserConsents);
  const taskListId =
    getIndividualTargetContent(adobeTargetLocations.vendraTasklistEntrypoint) ?? '';
  const pod = useContentStackPod([taskListId + TASKLIST_MODAL_POD_KEY], { enabled: !!taskListId });
  // The card's own page. Without it, the card would appear late and push down what is below it.
  const page = useContentStackPageVariant(taskListId, { enabled: !!taskListId });
  const tasks = pod.data?.[0]?.section;
  const currentSectionKeys = useMemo(
    () => (tasks?.length ? tasks.map(({ key }) => key) : undefined),
    [tasks],
  );
  const stored = useTaskListCleanup({ taskListId, currentSectionKeys });
  const isDismissed = useAppSelector((state) =>
    uiSelector(state).isDismissed(DismissableNamespace.TASKLIST_ENTRYPOINT, taskListId),
  );

  const isVisible = !!taskListId && !isDismissed && stored?.status !== TaskListStatus.COMPLETED;
  const names = isValidTaskListId(taskListId) ? taskListIdToAnalyticsMap[taskListId] : undefined;
  const sectionName = names?.section.entry ?? sections.vendraTaskList;

  return {
    taskListId,
    isVisible,
    isLoading: (adobeTargetConsent && isChoosing) || pod.isLoading || page.isLoading,
    current: stored?.tasks.length ?? 0,
    maximum: tasks?.length ?? 0,
    sectionName,
    tiles: format.each(
      sectionName,
      isVisible && names ? [{ analyticsElement: names.element }] : [],
    ),
  };
}
