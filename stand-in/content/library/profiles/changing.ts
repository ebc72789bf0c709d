import { avatarsPod, leaveAlert, page, save } from '../../editor';

export const editProfile = page('zuviz3.editProfileDetails', {
  title: 'Edit profile',
  pods: {
    ...avatarsPod,
    '.pod.content': {
      heading: 'Who is it for?',
      sub_heading: 'Their picture',
      body: 'It helps you spot them at a glance.',
      buttons: {
        '.confirmChanges': save,
        '.cancelChanges': 'Cancel',
        '.deleteProfileCTA': { text: 'Delete profile', active: 'Deleting' },
      },
    },
    '.pod.alert': leaveAlert('The profile will keep its old name and picture.'),
    '.pod.delete.alert': {
      heading: 'Delete this profile?',
      body: 'Its downtime schedules will go with it. Its devices will stay on your WiFi, without a profile.',
      buttons: { '.cancel': 'Keep it', '.confirm': 'Delete' },
    },
  },
});

const leaveDevices = leaveAlert('Every device will stay where it is.');

export const manageDevices = page('zuviz3.corv.manageDevices', {
  title: 'Manage devices',
  pods: {
    'zuviz3.corv.manageDevices': {
      sub_heading: 'Which devices does {{profileName}} use?',
      body: 'Those you tick will follow this profile’s pauses and downtime.',
      disclaimer: 'A device has one profile at a time.',
      sections: {
        '.assignDevices': {},
        'info-text': { body: 'There are no devices without a profile just now.' },
        '.reassignDevices': { sub_heading: 'Move from another profile' },
        '.manageDevices': {},
        help: 'Can’t see the device you’re looking for?',
      },
      buttons: { '.SaveCta': save, '.CancelCta': 'Cancel' },
    },
    '.alertPod.reassignAlert': {
      heading: 'Move to {{profileName}}?',
      body: 'Any device you’ve ticked from another profile will leave it, and stop following its pauses and downtime.',
      buttons: { '.cancel': 'Not now', '.confirm': 'Move' },
    },
    '.alertPod.removeAllDevice': {
      heading: 'Remove all their devices?',
      body: 'The devices you’ve unticked will stay on your WiFi, without this profile’s pauses and downtime.',
      buttons: { '.cancel': 'Not now', '.confirm': 'Remove' },
    },
    '.alertPod.profileAlert': leaveDevices,
    '.alertPod.exitAlert': leaveDevices,
  },
});
