import { deviceRename } from 'config/copy/homeWifi/devices';
import { object, string } from 'yup';
import type { Hub } from '../../network/model';

const { nameTooLong, nameAlreadyExists } = deviceRename.validation;

/**
 * Validates a device's name, ignoring spaces at both ends. A name counts as taken only if another
 * device that is connected directly to the hub has it.
 */
export const DeviceRenameSchema = (hub?: Hub, currentName?: string) =>
  object({
    deviceName: string()
      .trim()
      .max(30, nameTooLong)
      .test(
        'isUnique',
        nameAlreadyExists,
        (name) => !name || name === currentName || !hub || hub.devices.isDeviceNameUnique(name),
      ),
  });

/** A duplicate name only shows a warning and can still be saved. */
export const blocksSaving = (message?: string) => !!message && message !== nameAlreadyExists;
