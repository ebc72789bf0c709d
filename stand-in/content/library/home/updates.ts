import type { rgbaColors } from 'design/theme';
import type { PictureName } from '../../../pictures';
import { link, type PodDraft } from '../../editor';

/** `colorName` is the colour of the line at the bottom of the tile. */
const category = (picture: PictureName, colorName: keyof typeof rgbaColors) => ({
  picture,
  body: JSON.stringify({ colorName }),
});

/** The content for Home's updates and action cards that the gateway does not supply. */
export const updates: Record<string, PodDraft> = {
  'zuviz3.customerGuidance.categories': {
    sections: {
      PAYMENTS: category('cardIcon', 'primaryBlue'),
      MESSAGES: category('messageIcon', 'primaryBlue'),
      SERVICE_STATUS: category('pulseIcon', 'primaryBlue'),
      VISITS: category('calendarIcon', 'grey40'),
      ORDERS: category('parcelIcon', 'grey40'),
      BILLING: category('billIcon', 'grey10'),
      GETTING_STARTED: category('tvIcon', 'grey10'),
    },
  },
  'zuviz3.customerGuidance.dismissibleTiles': {
    sections: [{ heading: 'triple_play_onboarding', body: 'dismissed_tv_checklist_update' }],
  },
  '.triplePlayRecontractingTile': {
    picture: 'family',
    heading: 'Stay with us, and keep your price',
    sub_heading: 'Your contract ends in four months.',
    body: 'Renew today and your bill stays the same for another year.',
    buttons: {
      '.cta': [
        'See my offer',
        link.push('CUSTOMER_ACTIONS_WEB_VIEW_MODAL', {
          title: 'Renew your contract',
          url: link.site('/myaccount/renew'),
        }),
      ],
    },
  },
};
