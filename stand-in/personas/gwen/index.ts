import { delivery } from '../../orders/openOrder';
import { cinemaOr, ids } from '../../personalisation/locationContents';
import { persona } from '../persona';
import {
  broadband,
  broadbandAddon,
  broadbandDevice,
  mobile,
  olderBox,
  rolling,
  satelliteTv,
  smartHomeDevice,
  smartHomePlan,
  speeds,
  talk,
} from '../products';
import { guestHouse } from './home';
import { gwensMobile } from './mobile';

export const gwen = () =>
  persona({
    about: 'Runs a guest house with 250 devices on its WiFi, and seven SIMs',
    name: { title: 'Mrs', first: 'Gwen', last: 'Pritchard' },
    birthDate: '1972-03-01',
    mobileNumber: '07700900674',
    address: {
      houseName: 'Harbour View',
      street: 'Puffin Hill',
      town: 'Tenby',
      locality: 'Pembrokeshire',
      countryCode: 'GBR',
      postCode: 'SA70 7BX',
    },
    customerNumber: '68204417',
    partyId: 'party-gwen',
    home: guestHouse(),
    mobile: gwensMobile(),
    orders: [
      {
        title: 'Halden Arc 9 Pro',
        events: [delivery],
        news: 'Your new phone has left our warehouse and should be with you tomorrow.',
        steps: [
          'The courier will text you a one-hour slot.',
          'Someone over 18 needs to be at home to sign for it.',
          'Move your SIM across, and you’re ready to go.',
        ],
      },
    ],
    // The locations that are empty for all other sample customers.
    locationContents: {
      homeScreenStory6: 'wifi-tips',
      homeScreenStory7: 'wildlife',
      homeScreenStory8: 'new-on-tv',
      homeScreenStory9: 'match-day',
      homeScreenStory10: 'your-rewards',
      homeScreenOffers4: ids('full-bars'),
      homeScreenOffers5: ids('moving-home'),
      tvScreenHero: cinemaOr('tv_default'),
      broadbandScreenHero: 'bb_default',
    },
    products: [
      satelliteTv('TV_ORVO_SOVREL', 'Orvo Sovrel', { price: '£31.00', contract: rolling }),
      satelliteTv('SP_COMP_ALL', 'Orvo Sports', { price: '£22.00', contract: rolling }),
      satelliteTv('TV_KIDS', 'Orvo Kids', { price: '£6.00', contract: rolling }),
      olderBox('STB_IPBOX_INSTALLED', 'Orvo HD box', { device: { isPrimary: true } }),
      broadband('ORVO_FULL_FIBRE_2500_BROADBAND', 'Full Fibre 2500', {
        price: '£70.00',
        contract: rolling,
        connectionTechnology: 'CFFTTP',
        lineSpeeds: speeds([2200, 2500], [2200, 2500]),
      }),
      broadbandAddon('ORVOWIFIPACK', 'WiFi Ample', { price: '£4.00', contract: rolling }),
      broadbandDevice('HUB_ZTR40', 'Orvo Velocor+ Hub', { serialNumber: 'ZT40556120' }),
      broadbandDevice('ORVO_WIFI_BOOSTER', 'Ample pod', { serialNumber: 'AS82C11A07' }),
      broadbandDevice('ORVO_WIFI_BOOSTER', 'Ample pod', { serialNumber: 'AS82C11B52' }),
      talk('OT_VOIP_ANYTIME_GBR', 'Anytime UK Calls', { price: '£12.00', contract: rolling }),
      mobile('MOBILE_SIM_25GB', '25GB SIM plan', { price: '£12.00', contract: rolling }),
      mobile('MOBILE_SIM_UNLIMITED', 'Unlimited SIM plan', { price: '£25.00', contract: rolling }),
      mobile('MOBILE_SIM_10GB', 'Two 10GB SIM plans', { price: '£16.00', contract: rolling }),
      smartHomeDevice('STECH_HW_DOORBELL', 'Video doorbell', { status: 'PREACTIVE' }),
      smartHomePlan('STECH_SUB_1', 'Smart Home Solo', { status: 'PREACTIVE', contract: rolling }),
    ],
  });
