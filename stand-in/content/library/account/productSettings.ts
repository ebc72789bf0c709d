import { ScreenNames } from 'helpers/screens/registry';
import { link, type MediaDraft, page, publish } from '../../editor';
import { toMedia } from '../../editor/media';

const tile = (text: string, picture: MediaDraft, path: string) => ({
  text,
  picture,
  url: link.site(path),
});

const hub = (text: string) =>
  ({ text, picture: 'hubIcon', url: `app://${ScreenNames.CORV_HUB_DETAIL_SCREEN}` }) as const;

const pin = tile('TV PIN', 'padlockIcon', '/myaccount/tv/tv-pin');
const equipment = '/myaccount/tv/manage-devices';

export const productSettings = page('zuviz3.productSettings', ({ local }) => ({
  title: 'Product Settings',
  pods: {
    '.lumiraSettings': {
      buttons: { '.pin': pin, '.devices': tile('Your TVs and pucks', 'tvIcon', equipment) },
    },
    '.tvSettings': {
      buttons: { '.pin': pin, '.devices': tile('Your TV boxes', 'tvBoxIcon', equipment) },
    },
    '.broadbandAndTalkSettings': {
      buttons: {
        'zuviz3.productsetting.bbt.orvoamplehub': hub('Your Ample Hub'),
        'zuviz3.productsetting.bbt.orvovelocorplus': hub('Your Velocor+ Hub'),
        'zuviz3.productsetting.bbt.broadbandbastel': tile(
          'Filter websites',
          'guardIcon',
          '/myaccount/bb-and-talk/broadband-bastel',
        ),
        'zuviz3.productsetting.bbt.talkbastel.active': tile(
          'Manage call screening',
          'talkIcon',
          '/myaccount/bb-and-talk/talk-bastel',
        ),
        'zuviz3.productsetting.bbt.talkbastel.preactive': tile(
          'Stop nuisance calls',
          'talkIcon',
          '/shop/choose/talk-bastel/activate',
        ),
        '.callPrices': tile(
          'Call prices',
          'billIcon',
          local('/talk/call-prices', '/ie/talk/call-prices'),
        ),
      },
    },
    '.mobileSettings': {
      buttons: {
        '.sims': tile('Plans, data and roaming', 'phoneIcon', '/myaccount/mobile'),
        '.help': tile('Help with your mobile', 'helpIcon', '/help/home/orvo-mobile'),
      },
    },
  },
}));

/**
 * For customers whose contract is about to end. Personalisation selects this offer for them by the
 * id "tp_eoc".
 */
export const recontractingDeal = publish('capabilityDetail', {
  key: 'tp_eoc-card',
  common: {
    heading: 'Keep today’s price for another year',
    body_text: [
      'Your contract is coming to an end. Renew now, and nothing changes but the date.',
      '- Your price is held for **12 months**\n- No engineer and no new kit',
    ].join('\n\n'),
    ctas: [{ text: 'See my deal', url: link.site('/myaccount/renew') }],
    media: [toMedia('tp_eoc-card.image', 'livingRoom')],
  },
});
