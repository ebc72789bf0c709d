import type { AppDispatch } from 'core/store';
import {
  addCompletedTaskToTaskList,
  completeTaskList,
  DismissableNamespace,
  dismissItem,
  TaskListId,
} from 'core/store/uiSlice';
import { isValidTaskListId } from 'core/taskLists/isValidTaskListId';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import type { Target } from 'telemetry/personalisation/useTarget';
import { decodeLeniently } from 'webPages/links/decodeLeniently';

type Tools = { dispatch: AppDispatch } & Pick<Target, 'mutateTargetField'>;

const dismissals = new Map<string, (id: string, tools: Tools) => void>([
  [
    'customer-guidance',
    (id, { dispatch, mutateTargetField }) => {
      mutateTargetField(adobeTargetLocations.dismissCustomerGuidanceTile, { [id]: 'true' });
      dispatch(dismissItem({ namespace: DismissableNamespace.CUSTOMER_GUIDANCE_CAROUSEL, id }));
    },
  ],
  [
    'task-list-entrypoint',
    (id, { dispatch, mutateTargetField }) => {
      if (!isValidTaskListId(id)) return;
      mutateTargetField(adobeTargetLocations.dismissTaskListItem, { [id]: 'true' });
      dispatch(dismissItem({ namespace: DismissableNamespace.TASKLIST_ENTRYPOINT, id }));
      dispatch(completeTaskList({ id }));
    },
  ],
  [
    'tallis-onboarding-task-list',
    (taskId, { dispatch }) => {
      const taskListId = TaskListId.TRIPLE_PLAY_ONBOARDING;
      dispatch(addCompletedTaskToTaskList({ taskListId, taskId }));
    },
  ],
]);

/**
 * Dismisses tiles and completes tasks when the customer follows a link with
 * `?key=…&dismissLocations=…,…`.
 */
export function handleDismissal({ dismissLocations, key }: Record<string, unknown>, tools: Tools) {
  if (!dismissLocations || !key) return;
  for (const location of decodeLeniently(String(dismissLocations)).split(',')) {
    dismissals.get(location.toLowerCase())?.(String(key), tools);
  }
}
