import type { PictureName } from '../../../pictures';
import { links } from '../../../site/links';
import { link, page } from '../../editor';

const key = 'zuviz3.mobile.prospect.project.tandem';

type Deal = { heading: string; text: string; picture: PictureName; button: [string, string] };

const deal = ({ heading, text, picture, button }: Deal) => ({
  heading,
  sub_heading: text,
  media: { [`${key}.deal.media`]: picture },
  buttons: { [`${key}.deal.cta`]: button },
});

const question = (heading: string, body: string) => ({ heading, body });

export const mobileSales = page(key, ({ local }) => {
  const price = (amount: number) => `${local('£', '€')}${amount}`;
  const simDeal = (phone: string) =>
    deal({
      heading: `50GB for ${price(15)} a month`,
      text: `A better SIM for the ${phone} you love, with 5G and unlimited calls and texts.`,
      picture: 'mobile',
      button: ['See the deal', link.site(`${links.mobileDeals.to}?option=50GB`)],
    });

  return {
    title: 'Orvo Mobile',
    pods: {
      '.hero': {
        heading: 'The data you don’t use',
        sub_heading: 'stays yours',
        body: `SIMs from ${price(8)} a month, and every spare gigabyte saved for later.`,
        buttons: {
          '.cta': [
            'Get Orvo Mobile',
            link.site(local('/shop/mobile/plans', '/ie/shop/mobile/plans')),
          ],
        },
      },
      '.deal': {
        sections: {
          '.ios.active': simDeal('iPhone'),
          '.android.active': simDeal('phone'),
          '.accessories.active': deal({
            heading: 'Your SIM is on its way',
            text: `Now for the extras: headphones, watches and speakers from ${price(3)} a month.`,
            picture: 'accessories',
            button: ['Shop accessories', link.site('/shop/mobile/accessories')],
          }),
        },
      },
      '.checklist': {
        heading: 'Why Orvo Mobile?',
        sections: [
          { body: 'Spare data goes into your Stashpot, and stays there for a year' },
          { body: 'Share it between as many as seven SIMs, or swap it for rewards' },
          { body: 'Change your plan any month, up or down' },
          { body: `5G at no extra cost, with 99% of ${local('the UK', 'Ireland')} covered` },
        ],
      },
      '.existing.customer': {
        heading: 'Already with Orvo Mobile?',
        buttons: {
          '.track': {
            text: 'Track your order',
            url: link.site('/myorders'),
            picture: 'parcelIcon',
            accessible_title: 'track-order-tile',
          },
          '.help': {
            text: 'Get help with your SIM',
            url: link.site(links.mobileHelp.to),
            picture: 'helpIcon',
            accessible_title: 'sim-help-tile',
          },
        },
      },
      '.coverage.checker': {
        buttons: {
          '.cta': {
            text: 'Check the coverage where you live',
            url: link.site('/ie/mobile/coverage'),
            picture: 'wifiIcon',
          },
        },
      },
      '.faqs': {
        heading: 'Your questions',
        sections: [
          question(
            'Can I keep my number?',
            local(
              'Yes. Text **PAC** to 65075 from your old SIM and give us the code. We do the rest.',
              'Yes. Tell us your number when you order, and we’ll move it on the day you activate.',
            ),
          ),
          question(
            'What is the Stashpot?',
            'It’s where your unused data goes at the end of each month. Roll it to any of your SIMs when one runs low.',
          ),
          question(
            'Can I have an eSIM?',
            'Yes, on any plan. You can install it from this app in a couple of minutes.',
          ),
          question(
            'Can I use it abroad?',
            local(
              'Yes. In 55 destinations you can use your plan as you do at home, for £2 a day.',
              'Yes. Across the EU you can use your plan as you do at home, at no extra cost.',
            ),
          ),
        ],
      },
      '.legals': {
        heading: 'Here’s the legal bit',
        terms: [
          'SIM plans have a 12-month minimum term and are subject to a credit check. Prices may change during your contract.\n\n',
          'Saved data expires after 12 months and has no cash value. 5G needs a 5G phone and 5G coverage. Calls and texts are for personal use.',
        ],
      },
    },
  };
});
