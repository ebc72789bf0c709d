import { groups } from 'config/copy/homeWifi/profiles';
import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import type { DeviceProfile, Groups } from 'hubs/broadband/network/model';
import { object, string } from 'yup';

export const restrictedProfileNames = [
  'GUEST',
  'HOUSEHOLD',
  'MAISON',
  'HOGAR',
  'CASA',
  'INVITÉ',
  'INVITADO',
  'OSPITE',
];

const { asciiError } = wifiSettings.manageWifi;
const { nameRestricted, nameTooLong } = groups.editProfileDetails.error;

const isNameAllowed = (name: string) => !restrictedProfileNames.includes(name.toUpperCase());

/**
 * Trims a profile's name before validating it. Only the first rule that fails shows its message.
 */
export function profileNameSchema(
  emptyMessage: string,
  takenMessage: string,
  profiles?: Groups,
  ownProfile?: DeviceProfile,
) {
  // The current name is trimmed too, because it might have been stored with spaces at the ends.
  const isOwn = (name: string) => name === ownProfile?.displayName.trim();
  const isUnique = (name: string) => isOwn(name) || !profiles?.isExistingGroupName(name);

  return object({
    profileName: string()
      .trim()
      .required(emptyMessage)
      .test('isUnique', takenMessage, (name) => !name || isUnique(name))
      .test(
        'isAllowed',
        ({ value }) => nameRestricted(value),
        (name) => !name || isNameAllowed(name),
      )
      .matches(/^[ -~]+$/, asciiError)
      .matches(/^[^"/\\]+$/, asciiError)
      .max(20, ({ max }) => nameTooLong(max)),
  });
}
