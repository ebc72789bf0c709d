import { useAppDispatch, useAppSelector } from 'core/store';
import { removeExpiredTasksFromTaskList, uiSelector } from 'core/store/uiSlice';
import { useEffect } from 'react';
import { isValidTaskListId } from './isValidTaskListId';

type Options = {
  taskListId?: string;
  /** The keys of the tasks in the current content. */
  currentSectionKeys?: readonly string[];
  isLoading?: boolean;
};

/**
 * Returns the customer's progress on a task list. Deletes completed tasks that are no longer in the
 * content.
 */
export function useTaskListCleanup({ taskListId, currentSectionKeys, isLoading = false }: Options) {
  const dispatch = useAppDispatch();
  const taskList = useAppSelector((state) =>
    isValidTaskListId(taskListId) ? uiSelector(state).getTaskListById(taskListId) : undefined,
  );

  useEffect(() => {
    if (isLoading || !currentSectionKeys || !taskList) return;
    const expiredTaskIds = taskList.tasks
      .map(({ id }) => id)
      .filter((id) => !currentSectionKeys.includes(id));
    if (expiredTaskIds.length > 0) {
      dispatch(removeExpiredTasksFromTaskList({ taskListId: taskList.id, expiredTaskIds }));
    }
  }, [dispatch, taskList, currentSectionKeys, isLoading]);

  return taskList;
}
