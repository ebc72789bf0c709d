import { downtimeSchedules } from 'config/copy/homeWifi/downtime';
import { failures } from 'config/copy/homeWifi/errors';
import { useDeleteDownTimeScheduleMutation } from 'core/operations/homeWifi/deleteDownTimeSchedule.generated';
import { elements, sections } from 'helpers/analyticsKeys';
import { showAlert } from 'platform/alert';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { steps, useNetworkChange } from '../../../network/changes';
import { nameSchedules, type ScheduleParams } from '../scheduleFlow';

const { deleteAlert, successToastMessage } = downtimeSchedules.personaliseSchedule;

export function useDeleteSchedule({ groupId, scheduleId }: ScheduleParams) {
  const { trackPress } = useAnalytics();
  const deletion = useNetworkChange({
    name: nameSchedules(groupId),
    kind: 'deletion',
    failure: failures.deleteSchedule,
    send: useDeleteDownTimeScheduleMutation().mutateAsync,
    isMade: ({ groups }) =>
      !groups.all.some(({ schedules }) => schedules.findBy('reference', scheduleId ?? '')),
    onSuccess: [
      steps.goBack,
      steps.trackSuccess(sections.deleteDowntimeSchedule),
      steps.toast(successToastMessage),
    ],
  });
  const track = (element: string) => trackPress(sections.personaliseDowntimeDeleteDialog, element);

  const showDeleteScheduleAlert = () =>
    showAlert(deleteAlert.areYouSure, deleteAlert.cancelChanges, [
      { text: deleteAlert.cancel, style: 'cancel', onPress: () => track(elements.cancel) },
      {
        text: deleteAlert.continue,
        onPress() {
          track(elements.continue);
          if (scheduleId) deletion.mutate({ references: [scheduleId] });
        },
      },
    ]);

  return { showDeleteScheduleAlert, isDeleting: deletion.isPending };
}
