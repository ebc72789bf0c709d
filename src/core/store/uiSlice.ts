import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { reject } from 'helpers/reject';

export const DismissableNamespace = {
  CUSTOMER_GUIDANCE_CAROUSEL: 'customer.guidance.carousel',
  TASKLIST_ENTRYPOINT: 'tasklist.entrypoint',
  BADGE_NOTIFICATIONS: 'badge.notifications',
} as const;
export type DismissableNamespace = (typeof DismissableNamespace)[keyof typeof DismissableNamespace];

export const StoriesHubName = { HOME: 'home' } as const;
export type StoriesHubName = (typeof StoriesHubName)[keyof typeof StoriesHubName];

export const TaskListId = {
  TRIPLE_PLAY_ONBOARDING: 'zuviz3.triplePlay.onboardingTaskList',
} as const;
export type TaskListId = (typeof TaskListId)[keyof typeof TaskListId];

export const TaskListStatus = { ACTIVE: 'active', COMPLETED: 'completed' } as const;
export type TaskListStatus = (typeof TaskListStatus)[keyof typeof TaskListStatus];

/** All times are ISO 8601 strings. */
export type TaskList = {
  id: TaskListId;
  createdDateTime: string;
  lastUpdatedDateTime: string;
  status: TaskListStatus;
  tasks: { id: string; completedDateTime: string }[];
};

type ViewedStorySegment = {
  hubNames: StoriesHubName[];
  storyId: string;
  segmentId: string;
  viewedDateTime: string;
};

export type UiState = {
  dismissedItems: Partial<Record<DismissableNamespace, string[]>>;
  livePerson: { hasActiveConversation: boolean; unreadMessagesCount: number };
  storiesSegments: ViewedStorySegment[];
  taskLists: TaskList[];
};

const initialState: UiState = {
  dismissedItems: {},
  livePerson: { hasActiveConversation: false, unreadMessagesCount: 0 },
  storiesSegments: [],
  taskLists: [],
};

const now = () => new Date().toISOString();

/** What the customer has dismissed, watched and completed. */
export const uiSlice = createSlice({
  name: 'ui',
  initialState,
  reducers: {
    dismissItem: (
      { dismissedItems },
      { payload }: PayloadAction<{ namespace: DismissableNamespace; id: string }>,
    ) => {
      const others = reject(dismissedItems[payload.namespace] ?? [], [payload.id]);
      dismissedItems[payload.namespace] = [...others, payload.id];
    },
    removeExpiredFromNamespace: (
      { dismissedItems },
      { payload }: PayloadAction<{ namespace: DismissableNamespace; ids: string[] }>,
    ) => {
      const onOffer = dismissedItems[payload.namespace]?.filter((id) => payload.ids.includes(id));
      if (onOffer?.length) dismissedItems[payload.namespace] = onOffer;
      else delete dismissedItems[payload.namespace];
    },
    removeNamespace: (
      { dismissedItems },
      { payload }: PayloadAction<{ namespace: DismissableNamespace }>,
    ) => {
      delete dismissedItems[payload.namespace];
    },

    addViewedStorySegment: (
      { storiesSegments },
      {
        payload: { hubName, segmentId, storyId },
      }: PayloadAction<{ hubName: StoriesHubName; segmentId: string; storyId: string }>,
    ) => {
      const viewed = storiesSegments.find(
        (entry) => entry.segmentId === segmentId && entry.storyId === storyId,
      );
      if (!viewed) {
        storiesSegments.push({ hubNames: [hubName], storyId, segmentId, viewedDateTime: now() });
      } else if (!viewed.hubNames.includes(hubName)) {
        viewed.hubNames.push(hubName);
      }
    },
    removeExpiredStorySegments: (
      state,
      {
        payload: { hubName, segmentIds },
      }: PayloadAction<{ hubName: StoriesHubName; segmentIds: string[] }>,
    ) => {
      for (const entry of state.storiesSegments) {
        if (!segmentIds.includes(entry.segmentId)) {
          entry.hubNames = reject(entry.hubNames, [hubName]);
        }
      }
      state.storiesSegments = reject(state.storiesSegments, ({ hubNames }) => !hubNames.length);
    },
    clearStoriesSegments: (state) => {
      state.storiesSegments = [];
    },

    setHasActiveConversation: ({ livePerson }, { payload }: PayloadAction<boolean>) => {
      livePerson.hasActiveConversation = payload;
    },
    setUnreadMessagesCount: ({ livePerson }, { payload }: PayloadAction<number>) => {
      livePerson.unreadMessagesCount = payload;
    },

    addCompletedTaskToTaskList: (
      { taskLists },
      {
        payload: { taskListId, taskId },
      }: PayloadAction<{ taskListId: TaskListId; taskId: string }>,
    ) => {
      const time = now();
      const task = { id: taskId, completedDateTime: time };
      const list = taskLists.find(({ id }) => id === taskListId);
      if (!list) {
        taskLists.push({
          id: taskListId,
          createdDateTime: time,
          lastUpdatedDateTime: time,
          status: TaskListStatus.ACTIVE,
          tasks: [task],
        });
      } else if (!list.tasks.some(({ id }) => id === taskId)) {
        list.tasks.push(task);
        list.lastUpdatedDateTime = time;
      }
    },
    removeExpiredTasksFromTaskList: (
      { taskLists },
      {
        payload: { taskListId, expiredTaskIds },
      }: PayloadAction<{ taskListId: TaskListId; expiredTaskIds: string[] }>,
    ) => {
      const list = taskLists.find(({ id }) => id === taskListId);
      if (!list?.tasks.some(({ id }) => expiredTaskIds.includes(id))) return;
      list.tasks = reject(list.tasks, ({ id }) => expiredTaskIds.includes(id));
      list.lastUpdatedDateTime = now();
    },
    completeTaskList: ({ taskLists }, { payload }: PayloadAction<{ id: TaskListId }>) => {
      const list = taskLists.find(({ id }) => id === payload.id);
      if (!list || list.status === TaskListStatus.COMPLETED) return;
      list.status = TaskListStatus.COMPLETED;
      list.lastUpdatedDateTime = now();
    },
    removeTaskList: (state, { payload: { id } }: PayloadAction<{ id: TaskListId }>) => {
      state.taskLists = reject(state.taskLists, { id });
    },
    removeAllTaskLists: (state) => {
      state.taskLists = [];
    },
  },
});

export const {
  dismissItem,
  removeExpiredFromNamespace,
  removeNamespace,
  addViewedStorySegment,
  removeExpiredStorySegments,
  clearStoriesSegments,
  setHasActiveConversation,
  setUnreadMessagesCount,
  addCompletedTaskToTaskList,
  removeExpiredTasksFromTaskList,
  completeTaskList,
  removeTaskList,
  removeAllTaskLists,
} = uiSlice.actions;

const none: string[] = [];

export const uiSelector = createSelector(
  [({ ui }: { ui: UiState }) => ui],
  ({ dismissedItems, storiesSegments, taskLists }) => {
    const getDismissedByNamespace = (namespace: DismissableNamespace) =>
      dismissedItems[namespace] ?? none;
    return {
      getDismissedByNamespace,
      isDismissed: (namespace: DismissableNamespace, id: string) =>
        getDismissedByNamespace(namespace).includes(id),
      getHasAllStorySegmentsBeenViewed: (storyId: string, segmentIds: string[]) =>
        segmentIds.every((segmentId) =>
          storiesSegments.some(
            (entry) => entry.storyId === storyId && entry.segmentId === segmentId,
          ),
        ),
      getTaskListById: (id: TaskListId) => taskLists.find((list) => list.id === id),
    };
  },
);
