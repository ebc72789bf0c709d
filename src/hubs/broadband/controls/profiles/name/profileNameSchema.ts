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
 * Validates a profile's name, ignoring spaces at both ends. The message is that of the first rule
 * that fails.
 */
export function profileNameSchema(
  emptyMessage: string,
  takenMessage: string,
  profiles?: Groups,
  ownProfile?: DeviceProfile,
) {
  // Names edited earlier may have been stored with spaces at the ends.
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
