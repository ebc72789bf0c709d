import { page } from '../../editor';

const setting = (title: string, body: string, action: string, path: string) => ({
  title,
  body,
  buttons: { '.cta': { text: action, url: `/sim/%%simIndex%%/${path}` } },
});

export const simSettings = page('product-settings-mobile-sim', {
  pods: {
    'product-settings-mobile-sim': {
      sections: {
        'plan-and-data-settings': setting(
          'Plan and data',
          'See what you’ve used, and give this SIM a name you’ll recognise.',
          'Manage plan and data',
          'plan-data-settings',
        ),
        'number-switching': setting(
          'Keep your number',
          'Bring your old number over. It takes one call and one working day.',
          'Switch your number',
          'switching-number',
        ),
        'manage-roaming': setting(
          'Roaming',
          'Use your calls, texts and data in 55 destinations.',
          'Manage roaming',
          'manage-roaming',
        ),
      },
    },
  },
});
