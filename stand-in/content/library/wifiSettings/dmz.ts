import { leaveAlert, link, page } from '../../editor';

export const dmz = page('corv.dmz.screen', {
  title: 'DMZ',
  pods: {
    '.pod': {
      sub_heading: 'Use a DMZ',
      body: 'A DMZ puts one device outside your hub’s firewall, so that anything on the internet can reach it. It can help a games console when port forwarding isn’t enough.',
      buttons: {
        helpCta: {
          text: 'When do I need a DMZ?',
          description: 'DMZ help',
          url: link.site('/help/articles/dmz'),
        },
        saveCta: { text: 'Save changes', active: 'Saving changes' },
        cancelCta: 'Cancel',
      },
    },
    '.disableAlert': {
      heading: 'Switch the DMZ off?',
      body: 'Your device goes back behind the firewall. Games and apps that rely on the DMZ may lose their connection.',
      buttons: { '.cancel': 'Keep it on', '.confirm': 'Switch off' },
    },
    '.exitAlert': leaveAlert('Your DMZ will stay as it was.'),
  },
});

export const dmzConfirmation = page('corv.dmzConfirmation.screen', {
  title: 'DMZ',
  pods: {
    '.pod': {
      heading: 'This device will lose its firewall',
      sub_heading:
        'Anyone on the internet will be able to reach it. Only go ahead if it’s up to date and holds nothing private.',
      picture: 'threatSpot',
      buttons: { confirm: { text: 'Switch DMZ on', active: 'Switching on' }, cancel: 'Not now' },
    },
  },
});
