import { shelves } from '../../../loyalty/partner';
import { media, page, publish } from '../../editor';

/** Only the title, because the rewards come from the gateway. */
export const vipHub = page('zuviz3.vip', { title: 'Orvo VIP' });

export const picturesForNonMembers = media({
  'zuviz3.vipProspectHero': 'vip',
  'zuviz3.vip.ineligible': 'help',
});

export const partnerMapping = publish('partnerMapping', {
  mappings: shelves.map(({ category, path }) => ({ category, path })),
});
