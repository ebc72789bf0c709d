import type { GradientName } from 'design/theme';
import type { PictureName } from '../../../pictures';
import type { PodDraft } from '../../editor';

/** Returns a tile, whose `description` is the name of its gradient. */
const tile = (
  text: string,
  picture: PictureName,
  url = '',
  description: GradientName = 'productPrimaryGradient',
) => ({ text, picture, url, description });

const products = 'zuviz3.homePage.yourProducts';

export const tileGrid: Record<string, PodDraft> = {
  '.grid.billsAndPayment': {
    buttons: {
      'zuviz3.homePage.grid.billsAndPayment': tile('Bills and payments', 'billIcon', '/bill'),
    },
  },
  '.grid.yourProducts': {
    buttons: {
      [`${products}.zelt`]: tile('Your products', 'devicesIcon', '/hub'),
      [`${products}.tv`]: tile('Your TV', 'tvIcon', '/hub', 'tvPrimaryGradient'),
      [`${products}.broadband`]: tile('Your broadband', 'wifiIcon', '/hub', 'bbPrimaryGradient'),
      [`${products}.mobile`]: tile('Your mobile', 'phoneIcon', '/hub', 'mobilePrimaryGradient'),
      [`${products}.smartHome`]: tile('Your smart home', 'devicesIcon', '/hub'),
    },
  },
  '.grid.productSettings': {
    buttons: { 'zuviz3.homePage.productSettings': tile('Product Settings', 'settingsIcon') },
  },
  '.grid.serviceChecker': {
    buttons: {
      'zuviz3.homePage.grid.serviceChecker': tile(
        'Check your services',
        'pulseIcon',
        '/servicechecker',
      ),
    },
  },
  '.grid.serviceCheckerTile': {
    buttons: { '.cta': tile('Service status', 'pulseIcon', '/servicechecker') },
    sections: {
      '.GREEN': { body: 'All running well' },
      '.AMBER': { body: 'WiFi needs help' },
      '.RED': { body: 'Problem found' },
      '.GREY': { body: 'Check your services' },
      '.PENDING': { body: 'Checking…' },
    },
  },
  '.help': { buttons: { '.cta': tile('Help & support', 'helpIcon', '/help') } },
};
