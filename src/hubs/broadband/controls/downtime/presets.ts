import { downtimeSchedules } from 'config/copy/homeWifi/downtime';
import { BroadbandIconType } from 'core/gateway/schema';
import type { Time } from 'design/timeSelect';
import { ScheduleIconTypeArray } from '../../network/model';

// Each schedule icon comes with a default name and default times.

type ByIcon<Value> = Readonly<Partial<Record<BroadbandIconType, Value>>>;

export const DEFAULT_SCHEDULE_ICON = ScheduleIconTypeArray[0].identifier;

const names: ByIcon<string> = downtimeSchedules.personaliseSchedule.offTheShelfScheduleNames;

export const getDefaultName = (icon: BroadbandIconType) => names[icon] ?? '';

export const preDefinedPauseSchedules: ByIcon<Time> = {
  [BroadbandIconType.DowntimeAvatar_1]: { hour: 15, minute: 0 },
  [BroadbandIconType.DowntimeAvatar_2]: { hour: 18, minute: 0 },
  [BroadbandIconType.DowntimeAvatar_3]: { hour: 12, minute: 0 },
  [BroadbandIconType.DowntimeAvatar_4]: { hour: 20, minute: 0 },
};

export const preDefinedResumeSchedules: ByIcon<Time> = {
  [BroadbandIconType.DowntimeAvatar_1]: { hour: 17, minute: 0 },
  [BroadbandIconType.DowntimeAvatar_2]: { hour: 19, minute: 0 },
  [BroadbandIconType.DowntimeAvatar_3]: { hour: 14, minute: 0 },
  [BroadbandIconType.DowntimeAvatar_4]: { hour: 8, minute: 0 },
};
