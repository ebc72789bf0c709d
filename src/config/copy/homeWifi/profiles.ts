import { padLeadingZero } from 'helpers/text';
import { countOf } from './countOf';
import { downtimeSchedules } from './downtime';

type TimeOfDay = { hour?: number | null; minute?: number | null };

const twoDigits = (part?: number | null) => padLeadingZero(part ?? 0, 2);

export const groups = {
  tile: { accessibilityLabel: 'Parental Controls', more: (count: number) => `${count} more` },
  groupDetails: {
    details: {
      editButtonAccessibilityLabel: 'Edit profile settings',
      devicesConnected: (count: number) => `${countOf(count, 'device')} connected`,
      noAssignedDevices: 'No devices assigned',
      paused: (isAnyAwake = false) => (isAnyAwake ? 'Paused' : 'All devices paused'),
      downtime: (scheduleName: string, { hour, minute }: TimeOfDay) =>
        `${scheduleName} until ${twoDigits(hour)}:${twoDigits(minute)}`,
    },
    wakeDevicesSuccessMessage: 'All devices woken up',
    deviceListHeader: 'Assigned devices',
    manageDevicesCTA: 'Manage',
    manageDevicesCTAAccessibilityLabel: 'Manage profile devices',
    noDevicesTitle: 'Your profile has no devices assigned',
    noDevicesSubtitle: 'Take full advantage of features, controls and more by assigning devices.',
    noDevicesAddDeviceCTA: 'Assign a device',
    missing: {
      title: 'We can’t find that profile',
      body: 'It may have been deleted.',
      button: 'See all profiles',
    },
    lastConnected: {
      sameDay: (time: string) => `Last connected at ${time}`,
      yesterday: 'Last connected yesterday',
      otherDay: (date: string) => `Last connected on ${date}`,
      disconnected: 'Disconnected',
    },
    downtimeSchedules,
  },
  editProfileDetails: {
    inputHelpText: 'Profile name',
    error: {
      nameTooShort: 'Please enter a profile name',
      nameAlreadyExists:
        'This profile name has already been taken. Please choose a different name.',
      nameRestricted: (name: string) =>
        `${name} is unavailable to use. Please choose an alternative profile name`,
      nameTooLong: (max: number) => `Your profile name cannot be more than ${max} characters`,
    },
    alreadyDeleted: 'This profile has been deleted.',
    successToastMessage: 'Profile updated',
    deleteProfileSuccessToastMessage: 'Profile deleted',
  },
  manageDevices: { successToastMessage: 'Profile updated' },
} as const;

export const avatars = { accessibilityLabel: 'Choose a picture' } as const;

export const createProfile = {
  defaultName: 'your Profile',
  successToastMessage: 'Profile created',
} as const;
