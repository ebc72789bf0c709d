import type { PodDraft } from '../../editor';

export const vipTile: Record<string, PodDraft> = {
  'zuviz3.vipTile': {
    heading: 'Thank you, %%name%%',
    sub_heading: 'You’re a %%tier%% VIP',
    media: { 'zuviz3.vipStarIcon': 'crownSpot' },
    sections: {
      '.body1year': { body: 'It’s good to have you with us' },
      '.body2yearsPlus': { body: '%%duration%% years with us, and counting' },
    },
    buttons: { '.seeRewards': 'See your rewards' },
  },
};
