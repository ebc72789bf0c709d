import { page } from '../../editor';

export const activationHelp = page('corv.hubActivationHelp.modal', {
  title: 'Activation help',
  pods: {
    'corv.hubActivationHelp.modal': {
      heading: 'We can’t see your hub yet',
      sub_heading: 'Most often a cable is loose or in the wrong port. Let’s go over them together.',
      body: 'Sure about the cables? There may be a fault on your line.',
      media: { '.hub': 'looseCable' },
      buttons: { '.repeat': 'Repeat the steps', '.serviceChecker': 'Check my line' },
    },
  },
});

const media = { 'corv.hubActivationHelp.modal.hub': 'switchedAtWall' } as const;

export const firmwareHelp = page('corv.firmwareUpdateHelp.modal', ({ local }) => ({
  title: 'Activation help',
  pods: {
    '.first': {
      heading: 'Your hub needs a restart',
      sub_heading:
        'It’s connected, but hasn’t finished updating. Switch it off at the wall, count to ten and switch it on again.',
      media,
      buttons: { '.done': 'I’ve done this' },
    },
    // Shown after a second timeout, but also right after the first restart.
    '.second': {
      heading: 'Hub still not updating?',
      sub_heading: `Give it half an hour after a restart. If that doesn’t help, call us on ${local('0808\u00a0157\u00a00192', '020\u00a0913\u00a00120')} and we’ll update it from our end. Please leave it switched on.`,
      media,
      buttons: { '.call': ['Call us', local('tel:08081570192', 'tel:0209130120')] },
    },
  },
}));
