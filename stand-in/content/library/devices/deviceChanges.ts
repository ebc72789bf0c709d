import { avatarsPod, leaveAlert, page, save } from '../../editor';

export const renameDevice = page('corv.deviceRename.modal', {
  title: 'Rename device',
  pods: {
    '.pod': {
      heading: 'Give it a name',
      sub_heading: 'Choose a name you’ll spot at a glance, like “Sam’s phone” or “Bedroom TV”.',
      body: 'Device name',
      sections: {
        '.infoTile': { body: 'The name only changes in this app, not on the device itself.' },
      },
      buttons: { '.saveChanges': save, '.cancel': 'Cancel' },
    },
    '.pod.exitAlert': leaveAlert('The device will keep its old name.'),
  },
});

export const assignDevice = page('corv.assignDevice.modal', {
  title: 'Choose a profile',
  pods: {
    ...avatarsPod,
    '.pod': {
      heading: 'Whose device is this? It will follow their pauses and downtime.',
      buttons: { '.saveChangesButton': save, '.cancelButton': 'Cancel' },
    },
    '.alert': leaveAlert('The device will stay where it is.'),
  },
});
