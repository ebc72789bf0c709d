import { podRename } from 'config/copy/homeWifi/installation';
import { object, string } from 'yup';
import type { Hub } from '../../../network/model';

const { nameTooLong, nameAlreadyExists } = podRename.validation;

/** Trims the name before validating it. */
export const podNameSchema = (hub?: Hub, currentName?: string) =>
  object({
    podName: string()
      .trim()
      .max(20, nameTooLong)
      .test(
        'unique',
        nameAlreadyExists,
        (name) => !name || name === currentName || !hub || hub.isExtenderNameUnique(name),
      ),
  });
