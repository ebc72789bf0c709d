import { page } from '../../editor';

export const hubInactive = page('corv.hubInactive.modal', {
  title: 'Your hub',
  pods: {
    '.pod': {
      sub_heading: 'Set up your hub first',
      body: 'A pod passes on your hub’s signal, so the hub has to be online before you can add one. It takes about ten minutes.',
      buttons: { installHub: 'Set up my hub' },
    },
  },
});
