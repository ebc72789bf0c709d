import { link, page, publish } from '../../editor';

const stashpotOnSite = link.site('/hub/mobile/stashpot');
const simOnSite = '/productsettings/mobile/sim/%%serviceInstanceId%%';

const webPage = (title: string, url: string, testID: string) =>
  link.push('MOBILE_WEB_VIEW', { title, url, testID });

export const mobileHub = page('zuviz3.mobile', ({ local }) => {
  const simShop = link.site(local('/shop/mobile/plans', '/ie/shop/mobile/plans'));
  return {
    title: 'Orvo Mobile',
    pods: {
      '.hero-upsell': {
        title: 'Family SIMs',
        heading: 'Better together',
        sub_heading: `Family SIMs start at ${local('£8', '€8')} a month, and all of them can share the data you save.`,
        picture: { picture: 'simFamily', caption: '' },
        buttons: { '.cta': ['See SIM deals', webPage('SIM deals', simShop, 'mobile-hero')] },
      },
      '.stashpot': {
        heading: 'Your Stashpot',
        sub_heading: '%%data_remaining%% saved',
        body: 'Data you don’t use lands here at the end of each month.',
        picture: 'stashpotSpot',
        buttons: {
          'native-roll-data': { text: 'Roll data to a SIM', picture: 'rollDataSpot' },
          'roll.data': {
            text: 'Roll data to a SIM',
            url: webPage('Your Stashpot', stashpotOnSite, 'stashpot-roll'),
            picture: 'rollDataSpot',
          },
          'view.data': {
            text: 'See your Stashpot',
            url: webPage('Your Stashpot', stashpotOnSite, 'stashpot-view'),
            picture: 'searchSpot',
          },
          'stashpot.rewards': {
            text: 'Swap data for rewards',
            url: link.site('/hub/mobile/stashpot/rewards'),
            picture: 'giftSpot',
          },
        },
      },
      '.device.banner': {
        heading: 'Ready to swap',
        picture: 'swapSpot',
        buttons: {
          '.yourDevices': ['Your device', '/hub/mobile/device/%%index%%/device'],
          '.yourDevices.swap.id': ['Swap it', '/hub/mobile/device/%%index%%/my-swap'],
        },
      },
      '.sim.carousel': {
        buttons: {
          addSim: ['Add a SIM', simShop],
          preactiveUK: ['Activate', '/hub/mobile/activate-sim/%%serviceInstanceId%%'],
          preactiveROI: ['Activate', '/productsettings/mobile/activate-sim/%%serviceInstanceId%%'],
          restricted: ['See why', simOnSite],
          activeUnlimited: ['Manage', simOnSite],
        },
      },
      '.sim.action.menu': {
        media: {
          'zuviz3.mobile.rotate.icon': 'rollDataSpot',
          'zuviz3.customerProducts.mobile.activateSimIcon': 'manageSimSpot',
        },
        buttons: {
          '.cta.rollData': ['Roll data', stashpotOnSite],
          '.cta.manage.sim': ['Manage SIM', simOnSite],
        },
      },
      '.settings': { media: { 'zuviz3.settingsIcon': 'settingsIcon' } },
    },
  };
});

export const stashpotLink = publish('link', {
  orvo_id: 'mobile-stashpot',
  default_url: '/hub/mobile/stashpot',
  urls: { prod: stashpotOnSite },
});
