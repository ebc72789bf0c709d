import { link, page } from '../../editor';
import { serviceCheckerTile } from '../serviceStatus/serviceCheckerTile';

export const nativeHub = page('my-orvo-tv.home', ({ local }) => ({
  stack: 'zelt',
  title: 'TV',
  pods: {
    'move-to-lumira-tile': {
      heading: 'Move to Orvo Lumira',
      sub_heading: `The TV with Orvo inside, from ${local('£14', '€14')} a month`,
      media: { 'move-to-lumira-hero': 'smartTvWhite', 'orvo-lumira-image': 'lumiraLogo' },
      buttons: { 'move-to-lumira-cta': ['Take a look', link.site(local('/lumira', '/ie/lumira'))] },
    },
    'generic-netflix-offer-tile': {
      heading: 'Netflix, your way',
      sub_heading: 'No adverts, and 4K on up to four screens',
      media: { 'netflix-hero': 'city', 'netflix-thumbnail': 'netflixLogo' },
    },
    'basepack-upgrade-entry-tile': {
      heading: 'Step up to Orvo Sovrel',
      sub_heading: 'Over 100 channels and every box set',
      media: {
        'olvani-tv-hero-image': 'lighthouse',
        'olvani-tv-multicoloured-icon': 'basePackLogo',
      },
    },
    carousel: { heading: 'Picked out for you', sub_heading: 'Add to your TV' },
    'standard.links': {
      heading: 'Bills and help',
      sub_heading: 'Here’s the legal bit',
      buttons: {
        bill: { text: 'View your bill', url: link.site('/bill'), picture: 'billIcon' },
        orders: { text: 'Track an order', url: link.site('/myorders'), picture: 'parcelIcon' },
        'service.checker': 'Service status',
        help: {
          text: 'Help with your TV',
          url: link.site('/help/home/orvo-tv'),
          picture: 'helpIcon',
        },
      },
      terms: [
        {
          title: 'Packs and apps',
          body_text:
            'Each needs an Orvo TV base pack. Unless you choose a minimum term, you can cancel with 31 days’ notice.',
        },
        {
          title: 'Offers',
          body_text:
            'One offer for each product. The standard price applies once it ends, and we’ll remind you before it does.',
        },
      ],
    },
    '.serviceCheckerTile': serviceCheckerTile,
  },
}));
