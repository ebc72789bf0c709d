import { journey, link } from '../../editor';

/**
 * The default offers. A journey has the same content in every country, so there is one with the
 * price in pounds and one with the price in euros.
 */
export const britishUpgrade = journey('gbr:upgrade-default', {
  tile: {
    title: 'Get more from Orvo',
    body: 'This week’s best deals on TV, broadband and mobile, from £8 a month.',
    picture: 'offer',
  },
  opens: link.site('/shop/deals'),
});

export const irishUpgrade = journey('roi:upgrade-default', {
  tile: {
    title: 'Get more from Orvo',
    body: 'This week’s best deals on TV, broadband and mobile, from €8 a month.',
    picture: 'offer',
  },
  opens: link.site('/shop/deals'),
});

export const fasterFibre = journey('faster-fibre', {
  tile: {
    title: 'Put your foot down',
    body: 'Up to 900 Mb/s: enough for everyone to stream, game and call at once.',
    picture: 'speed',
  },
  opens: link.site('/shop/broadband'),
});

export const simDeals = journey('sim-deals', {
  tile: {
    title: 'Data that rolls over',
    body: 'Add a SIM with 5G, and keep every gigabyte you don’t use.',
    picture: 'mobile',
  },
  opens: link.site('/shop/mobile/deals'),
});
