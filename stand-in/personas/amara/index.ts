import { describeDay, morningVisit } from '../../orders/openOrder';
import { homeSlide, ids, tvSlide, welcomeGift } from '../../personalisation/locationContents';
import { inDays } from '../dates';
import { holds } from '../holds';
import { persona } from '../persona';
import {
  broadband,
  broadbandAddon,
  broadbandDevice,
  callScreening,
  contract,
  mobile,
  partnerApp,
  rolling,
  satelliteBox,
  satelliteTv,
  smartHomeDevice,
  smartHomePlan,
  speeds,
  talk,
  yearlyOffer,
} from '../products';
import { amarasHelpRequests } from './helpRequests';
import { familyHouse } from './home';
import { amarasMobile } from './mobile';

export const amara = () =>
  persona({
    about: 'Holds everything: television, broadband, talk, mobile and smart home',
    name: { title: 'Dr', first: 'Amara', last: 'Okafor' },
    birthDate: '1984-05-17',
    mobileNumber: '07700900142',
    address: {
      houseNumber: '14',
      street: 'Headingley Rise',
      town: 'Leeds',
      locality: 'West Yorkshire',
      countryCode: 'GBR',
      postCode: 'LS6 3EP',
    },
    customerNumber: '62140031',
    partyId: 'party-amara',
    loyalty: { years: 6, hasJoined: true },
    isInsured: true,
    home: familyHouse(),
    mobile: amarasMobile(),
    helpRequests: amarasHelpRequests(),
    orders: [
      {
        title: 'Engineer’s visit',
        events: [morningVisit(3)],
        news: `We’ll see you on ${describeDay(3)}, between 8am and 1pm.`,
        steps: [
          'We’ll text you the evening before.',
          'Your engineer will ring when they’re on the way.',
          'Someone over 18 needs to be at home.',
        ],
      },
    ],
    highlights: [{ id: 'UNREAD_MESSAGES' }],
    locationContents: {
      showHeroCarousel: 'true',
      homeScreenHero1: homeSlide('defaultUk'),
      homeScreenHero2: ({ persona }) =>
        !holds(persona, 'TV_BT_SPORT') && homeSlide('europeanNights'),
      homeScreenHero3: homeSlide('lastKeeper'),
      homeScreenHero4: homeSlide('wifi'),
      homeScreenStory1: 'new-on-tv',
      homeScreenStory2: 'match-day',
      homeScreenStory3: 'wifi-tips',
      homeScreenStory4: 'your-rewards',
      homeScreenStory5: 'wildlife',
      tvScreenHero1: tvSlide('defaultUk'),
      tvScreenHero2: tvSlide('lastKeeper'),
      tvScreenHero3: tvSlide('deals'),
      vip: welcomeGift,
      homeScreenOffers2: ids('moving-home'),
    },
    products: [
      satelliteTv('TV_ORVO_SOVREL', 'Orvo Sovrel', {
        price: '£31.00',
        contract: contract(18, 240),
        offerTimeline: yearlyOffer(6, 57),
      }),
      satelliteTv('SP_COMP_ALL', 'Orvo Sports', { price: '£22.00', contract: rolling }),
      satelliteTv('MULTISCREEN', 'Orvo Multiscreen', { price: '£15.00', contract: rolling }),
      satelliteTv('TV_KIDS', 'Orvo Kids', {
        price: '£6.00',
        contract: rolling,
        status: 'PENDING_CANCEL',
        viewingEndDate: inDays(12),
      }),
      satelliteTv('NETFLIX_STANDARD_WITH_ADS', 'Netflix Standard with ads'),
      satelliteBox('STB_GATEWAY_1_UHD', 'Orvo Brio box', { device: { isPrimary: true } }),
      satelliteBox('ORVO_BRIO_MINI', 'Orvo Brio mini box', { serialNumber: 'BM4410027' }),
      satelliteBox('ORVO_BRIO_MINI', 'Orvo Brio mini box', { serialNumber: 'BM4410031' }),
      partnerApp('AMP_DISNEY_STANDARD_WITH_ADS', 'Disney+ Standard with ads', {
        thirdPartyActivationStatus: 'ACTIVATED',
        groups: ['BUNDLED_RATE'],
      }),
      partnerApp('AMP_PARAMOUNT_PLUS', 'Paramount+', {
        price: '£4.99',
        thirdPartyActivationStatus: 'AWAITING_ACTIVATION',
      }),
      broadband('ORVO_FULL_FIBRE_500_BROADBAND', 'Full Fibre 500', {
        price: '£35.00',
        contract: contract(18, 60),
        connectionTechnology: 'ORFTTP',
        lineSpeeds: speeds([450, 525], [55, 60]),
      }),
      broadbandAddon('ORVOWIFIPACK', 'WiFi Ample', { price: '£4.00', contract: rolling }),
      broadbandDevice('HUB_NOVA', 'Orvo Ample Hub', { serialNumber: 'HN20731184' }),
      broadbandDevice('ORVO_WIFI_BOOSTER', 'Ample pod', { serialNumber: 'AS71A20C4F' }),
      broadbandDevice('ORVO_WIFI_BOOSTER', 'Ample pod', { serialNumber: 'AS71A20D18' }),
      broadbandDevice('ORVO_WIFI_BOOSTER', 'Ample pod', { serialNumber: 'AS71A20E93' }),
      talk('OT_VOIP_ANYTIME_GBR', 'Anytime UK Calls', { price: '£12.00', contract: rolling }),
      callScreening(),
      mobile('MOBILE_SIM_25GB', '25GB SIM plan', { price: '£12.00', contract: contract(12, 300) }),
      mobile('MOBILE_SIM_10GB', '10GB SIM plan', { price: '£8.00', contract: rolling }),
      mobile('MOBILE_SIM_2GB', '2GB SIM plan', { price: '£5.00', contract: rolling }),
      mobile('MOBILE_SIM_UNLIMITED', 'Unlimited SIM plan', { price: '£25.00', contract: rolling }),
      smartHomeDevice('STECH_HW_INDOOR_CAMERA', 'Indoor camera', { serialNumber: 'IC5500916' }),
      smartHomeDevice('STECH_HW_INDOOR_CAMERA', 'Indoor camera', { serialNumber: 'IC5500948' }),
      smartHomeDevice('STECH_HW_LEAK_SENSOR', 'Leak sensor', { serialNumber: 'LS2207731' }),
      smartHomePlan('STECH_SUB_2', 'Smart Home Plus', { price: '£7.00', contract: rolling }),
    ],
  });
