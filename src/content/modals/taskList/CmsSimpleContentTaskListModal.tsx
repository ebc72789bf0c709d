import { PodButton } from 'content/buttons';
import { useContentStackPod } from 'content/queries';
import { TaskListId } from 'core/store/uiSlice';
import { isValidTaskListId } from 'core/taskLists/isValidTaskListId';
import { taskListIdToAnalyticsMap } from 'core/taskLists/taskListIdToAnalyticsMap';
import { useTaskListCleanup } from 'core/taskLists/useTaskListCleanup';
import { sections } from 'helpers/analyticsKeys';
import { formatStringForAdobeAnalytics } from 'helpers/formatStringForAdobeAnalytics';
import { getOwn } from 'helpers/templates';
import { PodModal } from '../PodModal';
import type { PodModalParams } from '../podModalParams';
import { type FollowLink, useFollowPodLink } from '../useFollowPodLink';
import { TaskList } from './TaskList';

type Params = PodModalParams & {
  /** A key of `TaskListId`, such as "TRIPLE_PLAY_ONBOARDING". */
  taskListId?: string;
};

type Props = {
  route: { params?: Params };
  /** Replaces the default handler for all tasks and the button. */
  onPress?: FollowLink;
};

/**
 * Renders the sections of a pod as a checklist. The link of a task can also mark the task as done.
 */
export function CmsSimpleContentTaskListModal({ route: { params = {} }, onPress }: Props) {
  const followLink = useFollowPodLink(params);
  const follow = onPress ?? followLink;
  const { analytics, ticked } = useTaskList(params);

  return (
    <PodModal
      params={params}
      analyticsSection={analytics?.section.modal ?? sections.vendraTaskList}
      trackedScreen={analytics?.screenName}
      testID="cms-simple-content-task-list-modal"
      renderContent={({ getSections }) =>
        getSections().length > 1 && (
          <TaskList tasks={getSections()} ticked={ticked ?? []} follow={follow} />
        )
      }
      renderButtons={({ getSections, getCtaByIndex }) => {
        const cta = getCtaByIndex(ticked?.length === getSections().length ? 1 : 0);
        if (!cta) return null;
        const element = formatStringForAdobeAnalytics(cta.text ?? '');
        return (
          <PodButton
            ctaKey={cta.key}
            type="secondary"
            onPress={follow}
            analyticsElement={element}
            testID={`pod-button-${element}`}
          />
        );
      }}
    />
  );
}

function useTaskList({ pageVariant = '', pod = '', taskListId: name = '' }: Params) {
  const id = getOwn(TaskListId, name);
  const taskListId = isValidTaskListId(id) ? id : undefined;
  const { data, isLoading } = useContentStackPod([pageVariant + pod]);
  const currentSectionKeys = data?.[0]?.section?.map(({ key }) => key);
  const stored = useTaskListCleanup({ taskListId, currentSectionKeys, isLoading });

  return {
    analytics: taskListId && taskListIdToAnalyticsMap[taskListId],
    ticked: stored?.tasks.map((task) => task.id),
  };
}
