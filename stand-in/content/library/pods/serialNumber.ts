import { leaveSetUpAlert, link, type PodDraft, page } from '../../editor';

const title = 'Register your pod';

const buttons: PodDraft['buttons'] = {
  register: { text: 'Register pod', active: 'Registering' },
  cancelRegister: ['Cancel', link.close],
};

export const select = page('corv.selectPodSerial.modal', {
  title,
  pods: {
    '.pod': {
      heading: 'Which pod is it?',
      body: 'These are the pods we’ve sent you. Choose the one you’re setting up.',
      sections: {
        'infoBanner.placement': { body: 'The serial number is on the back, under the barcode.' },
      },
      buttons: {
        ...buttons,
        manual: [
          'Mine isn’t listed',
          link.to('CORV_POD_NAVIGATOR', 'CORV_REGISTER_POD_SERIAL_MODAL'),
        ],
      },
    },
  },
});

export const type = page('corv.registerPodSerial.modal', {
  title,
  pods: {
    '.pod': {
      heading: 'Enter its serial number',
      body: 'It has ten characters, and starts with AS.',
      picture: 'podLabel',
      sections: {
        'infoBanner.unplug': { body: 'Unplug your pod to read the label, then plug it back in.' },
      },
      buttons,
    },
    '.alert': leaveSetUpAlert,
  },
});

export const registered = page('corv.podRegistered.modal', {
  title,
  pods: {
    '.pod': {
      heading: 'Your pod is registered',
      body: 'Make sure it’s plugged in and switched on, and we’ll look for it again.',
      picture: 'podRegisteredSpot',
      buttons: {
        complete: ['Find my pod', link.to('CORV_POD_NAVIGATOR', 'CORV_FINDING_POD_MODAL')],
      },
    },
  },
});
