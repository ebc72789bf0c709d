import { useAppDispatch, useAppSelector } from 'core/store';
import { removeExpiredTasksFromTaskList, uiSelector } from 'core/store/uiSlice';
import { useEffect } from 'react';
import { isValidTaskListId } from './isValidTaskListId';

type Options = {
  taskListId?: string;
  /** The tasks that the content lists today. */
  currentSectionKeys?: readonly string[];
  isLoading?: boolean;
};

/** What the customer has ticked off on a list. Ticks of tasks that are gone from it are forgotten. */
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
