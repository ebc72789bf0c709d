import { leaveAlert, link, page } from '../../editor';

const setUp = link.to('CORV_MODAL_NAVIGATOR', 'CORV_SET_UP_PORT_FORWARD_SCREEN');

const help = {
  heading: 'Port forwarding help',
  buttons: {
    helpCta: { text: 'Which ports do I need?', url: link.site('/help/articles/port-forwarding') },
  },
};

export const portForwardingIntro = page('corv.portForwardingIntro.screen', {
  title: 'Port forwarding',
  pods: {
    '.noPorts': {
      body: [
        'Hosting a game, or checking a camera while you’re away? Port forwarding lets the internet reach one of your devices, on just the ports you choose.',
        'You haven’t opened any ports yet.',
      ],
      sections: { help },
      buttons: { next: ['Set up a port forward', setUp] },
    },
    '.withPorts': {
      body: 'The internet can reach these devices on the ports you’ve opened. Choose one to change or delete its rules.',
      sub_heading: 'Devices with open ports',
      sections: { help },
      buttons: { next: ['Add a port forward', setUp] },
    },
  },
});

const summaryOfPorts = 'Ports to forward';
const additions = { '.addPortNumber': 'Add a port number', '.addPortRange': 'Add a port range' };

const unsavedRules = leaveAlert('The changes you’ve made to these rules will be lost.');

export const setUpPortForward = page('corv.setUpPortForward.screen', {
  title: 'Set up a port forward',
  pods: {
    '.selectDevice': {
      sub_heading: 'Choose a device',
      body: 'Can’t see your device? If it has rules already, go back a step to change them.',
      sections: { summaryOfPorts },
      buttons: { ...additions, '.apply': { text: 'Apply rules', active: 'Applying rules' } },
    },
    '.applyAlert': {
      heading: 'Forward these ports to {{deviceName}}?',
      body: 'The internet will be able to reach it on these ports until you delete the rules.',
      buttons: { '.cancel': 'Not now', '.confirm': 'Apply' },
    },
    '.alert': unsavedRules,
  },
});

export const editPortForward = page('corv.editPortForward.screen', {
  title: 'Edit port forward',
  pods: {
    '.selectDevice': {
      sections: { '.updaterules': { body: 'Rules for **{{deviceName}}**' }, summaryOfPorts },
      buttons: {
        ...additions,
        '.update': { text: 'Save changes', active: 'Saving changes' },
        '.delete': { text: 'Delete all rules', active: 'Deleting rules' },
      },
    },
    '.deleteAlert': {
      heading: 'Delete all rules for {{deviceName}}?',
      body: 'Its ports will close, and games or apps that rely on them may stop working.',
      buttons: { '.cancel': 'Keep them', '.confirm': 'Delete' },
    },
    '.alert': unsavedRules,
  },
});

export const addPortForwardingConfirmation = page('corv.addPortForwardingConfirmation.modal', {
  title: 'Port forwarding',
  pods: {
    '.pod': {
      heading: 'You’re opening a door in your firewall',
      sub_heading:
        'Anyone on the internet can knock on these ports. Keep the device up to date, and delete rules you no longer need.',
      picture: 'portsSpot',
      buttons: {
        '.continue': { text: 'Open these ports', active: 'Opening ports' },
        '.cancel': 'Not now',
      },
    },
  },
});
