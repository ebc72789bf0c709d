import type { PodDraft } from '../../editor';

/** The pod "zuviz3.productSettingsTile", for every hub with a link to the settings. */
export const productSettingsTile: PodDraft = {
  buttons: {
    'zuviz3.tv.productSettings': {
      text: 'Product Settings',
      description: 'Manage your Orvo products',
      picture: 'settingsIcon',
    },
  },
};
