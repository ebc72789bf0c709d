import type { PictureName } from '../../../pictures';
import { links } from '../../../site/links';
import { link, page, type SectionDraft } from '../../editor';

const key = 'zuviz3.packagePlayback';
const seeMyBill: [string, string] = ['See my bill', links.bill.to];

const open = (path: string, title = 'Your upgrade options') =>
  link.push('WEB_VIEW_MODAL', { title, url: link.site(path) });

/** The heading for one contract status, and the buttons for each country. */
const contract = (
  status: string,
  heading: string,
  [british, irish]: [string, string],
  britishPage = open(links.fullFibre.to),
) => ({
  [`.contractStatus.${status}`]: {
    heading,
    buttons: {
      '.cta': [british, britishPage],
      [`${key}.broadband.contractStatusRoi.${status}.cta`]: [irish, open('/ie/shop/broadband')],
      [`${key}.broadband.contractStatus.seeBill.${status}.cta`]: seeMyBill,
    },
  } satisfies SectionDraft,
});

const hardware = (heading: string, picture: PictureName) => ({ heading, picture });

export const packagePlayback = page(key, {
  title: 'Your package',
  pods: {
    '.pod': { buttons: { '.broadband': 'Broadband', '.talk': 'Talk' } },
    '.broadband': {
      media: { '.logo': 'lineMarkIcon' },
      sections: {
        ...contract(
          'inContract',
          'You have {{daysRemaining}} days left on your contract, which runs until {{contractEndDate}}.',
          ['Check upgrade options', 'See upgrades in your area'],
        ),
        ...contract(
          'withinRenewalWindow',
          'It’s time to pick your next deal.\nContract end date: {{contractEndDate}}\nDays left: {{daysRemaining}}',
          ['See my renewal deals', 'See deals in your area'],
          open('/myaccount/renew', 'Your renewal deals'),
        ),
        // Also shown to customers whose line is not active yet.
        ...contract(
          'onRollingContract',
          'You’re on a rolling contract, so you can change your package whenever you like. If your line is new, your term starts on the day it goes live.',
          ['See our latest deals', 'See deals in your area'],
          open('/shop/deals', 'Our latest deals'),
        ),
        '.speedInformation': 'Your speeds',
      },
    },
    '.broadband.extras': { heading: 'Your extras' },
    'zuviz3.broadband.equipment': {
      sections: {
        hubtovik: hardware('Orvo Hub Tovik', 'aerialHubProduct'),
        hubzarel: hardware('Orvo Hub Zarel', 'aerialHubProduct'),
        hubmurra: hardware('Orvo Hub Murra', 'flatHubProduct'),
        hubpexil: hardware('Orvo Hub Pexil', 'flatHubProduct'),
        hublunet: hardware('Orvo Hub Lunet', 'flatHubProduct'),
        hubnova: hardware('Orvo Ample Hub', 'hubNovaProduct'),
        hubZtr40: hardware('Orvo Velocor+ Hub', 'hubProduct'),
        amplePod: hardware('Ample pod', 'podProduct'),
        pexilBooster: hardware('Pexil booster', 'boosterProduct'),
        wirelessBooster: hardware('Wireless booster', 'boosterProduct'),
        brioBooster: hardware('Brio booster', 'boosterProduct'),
      },
    },
    '.talk': {
      picture: 'talkMarkIcon',
      buttons: {
        '.seeYourBillCta': seeMyBill,
        '.infoCta': {
          text: 'What do other calls cost?',
          description: 'Call prices',
          url: link.site('/talk/call-prices'),
        },
        '.infoCtaRoi': {
          text: 'Call prices in Ireland',
          description: 'Call prices',
          url: link.site('/ie/talk/call-prices'),
        },
      },
    },
  },
});
