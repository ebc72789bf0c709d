import { TaskListId } from 'core/store/uiSlice';
import { elements, screens, sections } from 'helpers/analyticsKeys';

type TaskListAnalytics = {
  /** `entry` is the card on a hub, `modal` the checklist that the card opens. */
  section: { modal: string; entry: string };
  screenName: string;
  element: string;
};

export const taskListIdToAnalyticsMap: Record<TaskListId, TaskListAnalytics> = {
  [TaskListId.TRIPLE_PLAY_ONBOARDING]: {
    section: {
      modal: sections.manageTallisActivation,
      entry: sections.customerGuidanceTpOnboarding,
    },
    screenName: screens.triplePlayOnboardingTaskList,
    element: elements.completeSetup,
  },
};
