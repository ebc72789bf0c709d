import { page } from '../../editor';

export const convertToESim = page('zuviz3.esim.convert', () => ({
  title: 'Switch to eSIM',
  pods: {
    '.before.you.buy': {
      heading: 'Same number, no plastic',
      body: 'An eSIM lives inside your phone, so there’s nothing to wait for in the post. Switching is free and takes about five minutes.',
      media: { 'esim.install': 'simToESim' },
      sections: {
        '.info': {
          body: 'Your old SIM stops working when you switch, so have your device with you.',
        },
      },
      buttons: { '.primary': 'Yes, I have my device', '.secondary': 'I’ll do it later' },
    },
    '.choose.sim': { heading: 'Which SIM would you like to switch?' },
  },
}));

export const activateESim = page('zuviz3.esim.activate', () => ({
  title: 'Activate a SIM',
  pods: { '.choose.esim': { heading: 'New SIMs wait here until you activate them' } },
}));
