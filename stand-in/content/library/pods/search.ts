import { leaveSetUpAlert, link, page } from '../../editor';

const phoneNumbers = ['0808\u00a0157\u00a00192', '020\u00a0913\u00a00120'] as const;
const success = link.to('CORV_POD_NAVIGATOR', 'CORV_POD_SUCCESS_MODAL');

export const finding = page('corv.findingPod.modal', {
  title: 'Set up your pod',
  pods: {
    'corv.findingPod.modal': {
      heading: 'Looking for your pod',
      sub_heading: 'Leave it plugged in. We’ll tell you as soon as it’s online.',
      body: 'This can take up to 5 minutes.',
      picture: 'podSpot',
      sections: { '.section': { body: 'Taking a while? Its serial number helps us find it.' } },
      buttons: { '.connectManually': 'Use the serial number' },
    },
    '.alert': leaveSetUpAlert,
  },
});

export const connected = page('corv.podConnected.modal', {
  title: 'Set up your pod',
  pods: {
    '.pod': {
      heading: 'Your pod is online',
      body: 'Choose a pod to name it after its room, so you can tell it apart later.',
      sections: { 'corv.podConnected.modal.section': {} },
      buttons: {
        failure: [
          'My pod isn’t listed',
          link.to('CORV_POD_NAVIGATOR', 'CORV_POD_NOT_CONNECTED_MODAL'),
        ],
        success: ['Keep this name', success],
        'success-multiple': ['Keep these names', success],
      },
    },
    '.alert': leaveSetUpAlert,
  },
});

export const notConnected = page('corv.podNotConnected.modal', ({ local }) => ({
  title: 'Set up your pod',
  pods: {
    '.pod': {
      heading: 'We haven’t found your pod yet',
      picture: 'podSilentSpot',
      sections: {
        'corv.podNotConnected.modal.retrySection': {
          body: 'Check that it’s switched on at the wall, or try a socket closer to your hub.',
        },
        'corv.podNotConnected.modal.manualEntrySection': {
          body: `Is it brand new? Then your hub may need its serial number first. Still no luck? Call us on ${local(...phoneNumbers)}.`,
        },
      },
      buttons: {
        retry: ['Search again', link.to('CORV_POD_NAVIGATOR', 'CORV_FINDING_POD_MODAL')],
        connectManually: 'Use the serial number',
      },
    },
    '.alert': leaveSetUpAlert,
  },
}));

export const deadEnds = page('corv.noRegisteredPods.modal', ({ local }) => ({
  title: 'Set up your pod',
  pods: {
    '.connect': {
      heading: 'This pod is new to your hub',
      sub_heading: 'Introduce them with the serial number on the back of your pod.',
      picture: 'podLabel',
      buttons: { connect: 'Use the serial number' },
    },
    '.manual': {
      heading: 'Your pod is still offline',
      sub_heading: 'Unplug it, count to ten, and plug it in again in the same room as your hub.',
      picture: 'podToMains',
      buttons: { manualRetry: 'Try again' },
    },
    '.contact': {
      heading: 'Let’s sort this out together',
      sub_heading: `Your pod still won’t connect. Call us on ${local(...phoneNumbers)}, any day from 8am to 9pm.`,
      picture: 'podSilentSpot',
      buttons: { contact: ['Get help', local('tel:08081570192', 'tel:0209130120')] },
    },
    '.alert': leaveSetUpAlert,
  },
}));
