import { downtime } from 'config/copy/homeWifi/downtime';
import { object, string } from 'yup';
import type { DeviceProfile } from '../../../network/model';

const MAX_LENGTH = 20;

const { nameTooShort, nameTooLong, nameAlreadyExists } = downtime.personalise.error;

/**
 * Validates a schedule's name, ignoring spaces at both ends. An edited schedule may keep its
 * current name.
 */
export const scheduleSchema = (profile?: DeviceProfile, currentName?: string) =>
  object({
    scheduleName: string()
      .trim()
      .required(nameTooShort)
      .max(MAX_LENGTH, nameTooLong(MAX_LENGTH))
      .test(
        'isUnique',
        nameAlreadyExists,
        (name) => !profile?.schedules.isExistingScheduleName(name, currentName),
      ),
  });
