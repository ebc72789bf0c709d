import { randomUUID } from 'node:crypto';
import type {
  BroadbandDowntimeScheduleInput,
  BroadbandDeviceGroupMutationsCreateScheduleArgs as Creating,
  BroadbandDowntimeScheduleMutationsDeleteArgs as Deleting,
  BroadbandDowntimeScheduleMutationsEditArgs as Editing,
  BroadbandDeviceGroupMutationsWakeupArgs as Waking,
} from 'core/gateway/schema';
import { periodOf } from '../clock';
import type { Home } from '../home';
import { describeProfile, describeSchedule } from '../responses';
import { findIn, refuse } from './checks';

const read = ({ icon, ...schedule }: BroadbandDowntimeScheduleInput) =>
  schedule.days.length > 0
    ? { ...schedule, icon: icon.iconReference }
    : refuse('A schedule needs at least one day');

export const downtimeChanges = ({ profiles }: Home) => ({
  wakeup({ groupReference }: Waking) {
    const profile = findIn(profiles, groupReference);
    for (const schedule of profile.schedules) {
      // A period that followed the clock would soon begin again.
      schedule.timeOfDayPeriod = periodOf(schedule);
      schedule.wokenAt = Date.now();
    }
    return describeProfile(profile);
  },

  createSchedule({ reference, schedules }: Creating) {
    const created = schedules.map((schedule) => ({ ...read(schedule), reference: randomUUID() }));
    findIn(profiles, reference).schedules.push(...created);
    return created.map(describeSchedule);
  },

  schedules: {
    edit({ groupReference, scheduleReference, newSchedule }: Editing) {
      const schedule = findIn(findIn(profiles, groupReference).schedules, scheduleReference);
      return describeSchedule(Object.assign(schedule, read(newSchedule), { wokenAt: undefined }));
    },

    delete({ references }: Deleting) {
      const all = profiles.flatMap(({ schedules }) => schedules);
      const deleted = references.map((reference) => findIn(all, reference));
      for (const profile of profiles) {
        profile.schedules = profile.schedules.filter((schedule) => !deleted.includes(schedule));
      }
      return true;
    },
  },
});
