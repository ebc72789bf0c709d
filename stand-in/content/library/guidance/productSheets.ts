import { pictures } from '../../../pictures';
import { link, page } from '../../editor';

/** Returns a link that opens a page of the operator's site inside the sheet. */
const inSheet = (title: string, path: string) =>
  link.to('CUSTOMER_PRODUCTS_NAVIGATOR', 'CUSTOMER_PRODUCTS_WEB_VIEW_MODAL', {
    title,
    url: link.site(path),
  });

export const lumira = page('zuviz3.customerProducts.lumira', {
  title: 'Your Orvo Lumira',
  pods: {
    '.modal': {
      buttons: {
        '.guide': {
          text: 'Get to know your TV',
          picture: 'tvSpot',
          url: link.to('MODAL_NAVIGATOR', 'GET_TO_KNOW_LUMIRA_MODAL', {
            activeLumiraCustomer: true,
          }),
        },
        '.pack': {
          text: 'See what’s in your pack',
          picture: 'playSpot',
          url: link.push('PRODUCT_TILE_MODAL', {
            title: 'Orvo Sovrel',
            mediaUrl: pictures.lighthouse.path,
            bodyText:
              'Over 100 channels, 500 box sets and all of Netflix. It’s all there from the moment you plug in.',
          }),
        },
        '.order': {
          text: 'Track your order',
          picture: 'vanSpot',
          url: inSheet('Your orders', '/myorders'),
        },
        '.bill': {
          text: 'See what you pay',
          picture: 'billSpot',
          url: inSheet('Your bill', '/bill'),
        },
        '.package': {
          text: 'Choose your channels',
          picture: 'remoteSpot',
          url: link.to('TV_NAVIGATOR', 'TV_SCREEN'),
        },
        '.help': ['Get help with Lumira', inSheet('TV help', '/help/home/orvo-tv')],
        '.close': ['Not now', link.close],
      },
    },
  },
});
