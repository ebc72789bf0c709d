import { link, page, pod } from '../../editor';
import { productSettingsTile } from '../broadband/productSettingsTile';

export const tvTab = page('zuviz3.tv', {
  title: 'TV',
  pods: {
    '.responsiveLinks': {
      buttons: {
        'zuviz3.tv.vendraResponsiveLink': ['Your Orvo TV', link.site('/myorvo/tv')],
        'zuviz3.tv.prospectResponsiveLink': ['Get Orvo TV', link.site('/tv')],
      },
    },
    'zuviz3.productSettingsTile': productSettingsTile,
  },
});

export const changeMyPackage = pod('zuviz3.tv.changeMyPackage', {
  heading: 'Change my package',
  sub_heading: link.site('/myorvo/tv/tv-packs'),
  picture: 'offer',
});
