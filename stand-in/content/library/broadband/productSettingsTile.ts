import type { PodDraft } from '../../editor';

/**
 * The content pod "zuviz3.productSettingsTile", for every tab that links to the product settings.
 */
export const productSettingsTile: PodDraft = {
  buttons: {
    'zuviz3.tv.productSettings': {
      text: 'Product Settings',
      description: 'Manage your Orvo products',
      picture: 'settingsIcon',
    },
  },
};
