import type { PictureName } from '../../../pictures';
import { journey, link } from '../../editor';

const rewards = (shelf: string) => link.site(`/hub/mobile/stashpot/rewards/${shelf}`);

const featured = (shelf: string, title: string, picture: PictureName) =>
  journey(`stashpot_rewards_${shelf}_featured`, {
    tile: { type: 'content', title, body: '', picture },
    opens: rewards(shelf),
  });

const browse = (shelf: string, title: string, body: string, picture: PictureName) =>
  journey(`stashpot_rewards_${shelf}_browse`, {
    tile: { type: 'primary', title, body, picture },
    opens: rewards(shelf),
  });

export const featuredPhone = featured('devices', '£20 off the Halden Arc 9', 'newPhones');
export const featuredTablet = featured('tablets', '£20 off the Halden Slate', 'newTablet');
export const featuredAccessory = featured('accessories', '£10 off Tempo headphones', 'accessories');

export const phones = browse('devices', 'All phones', 'Savings start at **10GB**.', 'phoneSpot');
export const tablets = browse('tablets', 'All tablets', 'Savings start at **10GB**.', 'tabletSpot');
export const accessories = browse(
  'accessories',
  'All accessories',
  'Savings start at **2GB**.',
  'headphonesSpot',
);

export const rollInstead = journey('stashpot_rewards_options', {
  tile: {
    type: 'primary',
    title: 'Rather have the data?',
    body: 'Roll it to a SIM instead.',
    picture: 'rollDataSpot',
  },
  opens: link.site('/hub/mobile/stashpot'),
});
