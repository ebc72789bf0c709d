import { downtimeSchedules } from 'config/copy/homeWifi/downtime';
import { ShowAll } from 'design/lists';
import { themed, useThemedStyles } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { decodeCorvUnicodeString } from 'helpers/text';
import type { Devices, Schedule, Schedules } from '../../../network/model';
import { useCorvNavigation } from '../../../network/opening';
import { ListWrapper } from '../../../network/views';
import { getScheduleFacts, ScheduleCard } from '../../downtime/ScheduleCard';
import { toScheduleParams } from '../../downtime/scheduleInput';
import { CreateCTA } from './CreateCTA';
import { NothingYet } from './NothingYet';

/** `SUMMARY` has no icons, and its schedules cannot be edited. */
export const Mode = { STANDARD: 0, SUMMARY: 1 } as const;

type Props = {
  schedules?: Schedules;
  devices?: Devices;
  groupReference: string;
  groupName: string;
  /** False until any profile has a schedule. The first schedule starts with an introduction. */
  hubHasSchedules: boolean;
  mode?: (typeof Mode)[keyof typeof Mode];
};

const { noSchedules, hasSchedules } = downtimeSchedules;

export function DisplayDowntime({
  schedules,
  devices,
  groupReference: groupId,
  groupName,
  hubHasSchedules,
  mode = Mode.STANDARD,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const { nav } = useCorvNavigation();
  const isStandard = mode === Mode.STANDARD;

  const personalise = ScreenNames.CORV_PERSONALISE_SCHEDULE_MODAL;
  const create = () =>
    nav({
      screen: hubHasSchedules ? personalise : ScreenNames.CORV_INTRODUCING_DOWNTIME_MODAL,
      params: { groupId },
    });
  const edit = (schedule: Schedule) =>
    nav({ screen: personalise, params: { groupId, ...toScheduleParams(schedule) } });

  if (!schedules?.size) {
    return (
      <NothingYet
        heading={noSchedules.heading(decodeCorvUnicodeString(groupName))}
        isHeadingPII
        text={devices?.size ? noSchedules.subheading : noSchedules.noDevices}
      >
        {!!devices?.size && (
          <CreateCTA
            title={noSchedules.CTA}
            analyticsElement={elements.createDowntime}
            onPress={create}
          />
        )}
      </NothingYet>
    );
  }

  return (
    <ListWrapper title={hasSchedules.heading}>
      <ShowAll threshold={3} testID="schedule-list">
        {schedules.map((schedule) => (
          <ScheduleCard
            key={schedule.reference}
            {...getScheduleFacts(schedule)}
            active={schedule.isActive}
            analyticsElement={elements.downtimeTile}
            outerStyle={styles.card}
            {...(isStandard && { icon: schedule.getIconURL(), onPress: () => edit(schedule) })}
          />
        ))}
      </ShowAll>
      {isStandard && (
        <CreateCTA
          title={hasSchedules.CTA}
          analyticsElement={elements.createAnotherDowntime}
          onPress={create}
        />
      )}
    </ListWrapper>
  );
}

const createStyles = themed(({ spacing }) => ({ card: { marginBottom: spacing.m } }));
