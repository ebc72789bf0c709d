import { setupStore } from './setupStore';
import {
  addCompletedTaskToTaskList,
  addViewedStorySegment,
  completeTaskList,
  DismissableNamespace,
  dismissItem,
  removeExpiredFromNamespace,
  removeExpiredStorySegments,
  removeExpiredTasksFromTaskList,
  StoriesHubName,
  TaskListId,
  uiSelector,
} from './uiSlice';

const hubName = StoriesHubName.HOME;
const taskListId = TaskListId.TRIPLE_PLAY_ONBOARDING;
const namespace = DismissableNamespace.CUSTOMER_GUIDANCE_CAROUSEL;

beforeEach(() => jest.useFakeTimers({ now: 0 }));

const later = () => jest.advanceTimersByTime(1000);
const laterText = '1970-01-01T00:00:01.000Z';

test('removes dismissed items that no longer exist', () => {
  const store = setupStore();
  const dismissed = () => uiSelector(store.getState()).getDismissedByNamespace(namespace);
  for (const id of ['a', 'b', 'c', 'a']) store.dispatch(dismissItem({ namespace, id }));
  expect([...dismissed()].sort()).toEqual(['a', 'b', 'c']);

  store.dispatch(removeExpiredFromNamespace({ namespace, ids: ['c', 'b', 'x'] }));
  expect(dismissed()).toEqual(['b', 'c']);

  store.dispatch(removeExpiredFromNamespace({ namespace, ids: [] }));
  expect(store.getState().ui.dismissedItems).toEqual({});
});

test('a story has been viewed once all its segments have', () => {
  const store = setupStore();
  const isViewed = (...ids: string[]) =>
    uiSelector(store.getState()).getHasAllStorySegmentsBeenViewed('story', ids);
  const view = (segmentId: string) =>
    store.dispatch(addViewedStorySegment({ hubName, storyId: 'story', segmentId }));

  view('1');
  later();
  view('1');
  expect(store.getState().ui.storiesSegments).toHaveLength(1);
  expect([isViewed('1'), isViewed('1', '2')]).toEqual([true, false]);

  view('2');
  expect(isViewed('1', '2')).toBe(true);

  store.dispatch(removeExpiredStorySegments({ hubName, segmentIds: ['2'] }));
  expect(store.getState().ui.storiesSegments).toMatchObject([{ segmentId: '2' }]);
});

test('a task list has the time of its last change', () => {
  const store = setupStore();
  const getList = () => uiSelector(store.getState()).getTaskListById(taskListId);
  const complete = (taskId: string) =>
    store.dispatch(addCompletedTaskToTaskList({ taskListId, taskId }));
  for (const id of ['A', 'B', 'C']) complete(id);
  const before = getList();
  expect(before).toMatchObject({
    status: 'active',
    tasks: [{ id: 'A' }, { id: 'B' }, { id: 'C' }],
  });

  later();
  complete('A');
  store.dispatch(removeExpiredTasksFromTaskList({ taskListId, expiredTaskIds: ['X'] }));
  expect(getList()).toBe(before);

  store.dispatch(removeExpiredTasksFromTaskList({ taskListId, expiredTaskIds: ['B'] }));
  expect(getList()).toMatchObject({
    lastUpdatedDateTime: laterText,
    tasks: [{ id: 'A' }, { id: 'C' }],
  });

  store.dispatch(completeTaskList({ id: taskListId }));
  later();
  store.dispatch(completeTaskList({ id: taskListId }));
  expect(getList()).toMatchObject({ status: 'completed', lastUpdatedDateTime: laterText });
});
