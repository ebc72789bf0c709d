import { deviceRename } from 'config/copy/homeWifi/devices';
import { object, string } from 'yup';
import type { Hub } from '../../network/model';

const { nameTooLong, nameAlreadyExists } = deviceRename.validation;

/** Judges a name without the blanks around it. Only the hub's own devices count as namesakes. */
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

/** A name that is taken is only warned of. */
export const blocksSaving = (message?: string) => !!message && message !== nameAlreadyExists;
