import { TaskListId } from 'core/store/uiSlice';

export const isValidTaskListId = (value: unknown): value is TaskListId =>
  Object.values<unknown>(TaskListId).includes(value);
