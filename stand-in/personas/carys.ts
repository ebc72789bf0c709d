import { device, home, offlineFor } from '../homeWifi/homes/builders';
import { makes } from '../homeWifi/homes/makes';
import {
  cinemaOr,
  hubOnboardingEntry,
  vendraTasklistEntrypoint,
} from '../personalisation/locationContents';
import { inDays } from './dates';
import { persona } from './persona';
import {
  broadband,
  broadbandDevice,
  contract,
  puck,
  rolling,
  smartTvSet,
  speeds,
  streamingTv,
} from './products';

export const carys = () =>
  persona({
    about: 'Watches television over the internet',
    name: { title: 'Miss', first: 'Carys', last: 'Morgan' },
    birthDate: '1995-04-09',
    mobileNumber: '07700900820',
    address: {
      houseNumber: '31',
      street: 'Pontcanna Terrace',
      town: 'Cardiff',
      countryCode: 'GBR',
      postCode: 'CF11 9HS',
    },
    customerNumber: '65521078',
    partyId: 'party-carys',
    loyalty: {
      years: 0,
      hasJoined: false,
      barredBy: { code: 'IN_ARREARS', reason: 'A payment is overdue' },
    },
    home: home({
      wifi: { ssid: 'ORVO4K7PD', password: 'tidy-otter-1906', securityLevel: 'WPA_WPA2' },
      devices: [
        device('Carys’s phone', makes.phone),
        device('Lumira TV', makes.lumira),
        device('Bedroom puck', makes.puck),
        device('Laptop', makes.laptop, { link: offlineFor(14) }),
      ],
    }),
    isInsured: true,
    serviceStatus: 'RED',
    highlights: [{ id: 'FAILED_PAYMENT' }, { id: 'LUMIRA_FIRST_BILL' }],
    chooseTvHero: () => 'video:last-keeper',
    locationContents: {
      homeScreenHero: cinemaOr('lumira_guide'),
      vendraScreenHero: cinemaOr('lumira_guide'),
      vendraTasklistEntrypoint,
      hubOnboardingEntry,
    },
    products: [
      streamingTv('ZELT_TV_ORVO_SOVREL', 'Orvo Sovrel', {
        price: '£29.00',
        contract: contract(18, 410),
      }),
      streamingTv('ZELT_TV_KIDS', 'Orvo Kids', {
        price: '£6.00',
        contract: rolling,
        status: 'PENDING_CANCEL',
        viewingEndDate: inDays(19),
      }),
      streamingTv('ZELT_WHOLE_HOME', 'Whole Home', { price: '£12.00', contract: rolling }),
      streamingTv('ZELT_NETFLIX_STANDARD_WITH_ADS', 'Netflix Standard with ads'),
      smartTvSet('ZEMBA_MEDIUM', 'Lumira 55″', {
        price: '£19.00',
        creditAgreement: { finalRepaymentDate: inDays(1440) },
        device: { isPrimary: true, colour: { displayValue: 'Ocean blue', value: 'OCEAN_BLUE' } },
        isEarlyLife: true,
      }),
      puck('MULTISCREEN_PUCK', 'Tallis puck', { isEarlyLife: true }),
      broadband('ORVO_FULL_FIBRE_150_BROADBAND', 'Full Fibre 150', {
        price: '£28.00',
        contract: contract(18, 410),
        connectionTechnology: 'CFFTTP',
        lineSpeeds: speeds([130, 155], [25, 30]),
      }),
      broadbandDevice('HUB_ZTR40', 'Orvo Velocor+ Hub', { serialNumber: 'ZT40271906' }),
    ],
  });
