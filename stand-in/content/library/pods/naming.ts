import { leaveAlert, link, page, save } from '../../editor';

const body = 'Its room makes a good name, like “Landing” or “Kitchen”.';

export const name = page('corv.podRename.modal', {
  title: 'Set up your pod',
  pods: {
    '.pod': { heading: 'Name your pod', body, buttons: { confirm: save, cancel: 'Skip for now' } },
    '.onboard.alert': leaveAlert('Your pod stays online, and you can name it later in My devices.'),
  },
});

export const rename = page('corv.editPod.modal', {
  title: 'Rename pod',
  pods: {
    '.edit': {
      heading: 'Give it a new name',
      body,
      buttons: { confirm: save, cancel: ['Cancel', link.close] },
    },
    '.alert': leaveAlert('Your pod will keep its old name.'),
  },
});

export const success = page('corv.podSuccess.modal', {
  title: 'Set up your pod',
  pods: {
    '.pod': {
      heading: 'Your pod is online and ready',
      media: { 'corv.podSuccess.modal.media': 'podsEverywhere' },
    },
  },
});
