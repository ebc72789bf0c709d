import { device, home, offlineFor } from '../homeWifi/homes/builders';
import { makes } from '../homeWifi/homes/makes';
import { delivery } from '../orders/openOrder';
import { renewal, tvSlide, welcomeGift } from '../personalisation/locationContents';
import { inDays } from './dates';
import { persona } from './persona';
import {
  broadband,
  broadbandAddon,
  broadbandDevice,
  contract,
  rolling,
  satelliteBox,
  satelliteTv,
  speeds,
  talk,
} from './products';

export const niamh = () =>
  persona({
    about: 'Lives in Ireland and pays in euros',
    name: { title: 'Ms', first: 'Niamh', last: 'Byrne' },
    birthDate: '1991-11-02',
    mobileNumber: '0209142701',
    address: {
      houseNumber: '7',
      street: 'Taylor’s Quay',
      town: 'Galway',
      locality: 'County Galway',
      countryCode: 'IRL',
      postCode: 'H91 X2Y7',
    },
    customerNumber: '71880455',
    partyId: 'party-niamh',
    loyalty: { years: 9, hasJoined: false },
    home: home({
      wifi: {
        ssid: 'Teach Niamh',
        password: 'Salthill-Swim-82',
        securityLevel: 'WPA2',
        has6Ghz: true,
      },
      security: 'ENABLED',
      devices: [
        device('Niamh’s phone', makes.phone),
        device('Niamh’s laptop', makes.laptop),
        device('Oisín’s phone', makes.smallPhone),
        device('Oisín’s tablet', makes.tablet, { threats: [{ isThreatResolved: false }] }),
        device('Games console', makes.console, { isWired: true }),
        device('Orvo Brio box', makes.brioBox, { isWired: true }),
        device('Attic TV', makes.tv, { isSignalWeak: true }),
        device('Kitchen speaker', makes.speaker),
        device('Reading lamp', makes.light, { link: offlineFor(11) }),
      ],
    }),
    helpRequests: [
      {
        reference: 'HR-41962',
        subject: 'A crackle on the landline',
        isOpen: false,
        updates: [
          { from: 'customer', date: inDays(-19), text: 'Every call has crackled since the storm.' },
          {
            from: 'team',
            date: inDays(-17),
            text: 'Water had got into the cabinet on your street. It’s mended, and your line tests clear.',
          },
        ],
      },
    ],
    serviceStatus: 'AMBER',
    orders: [
      {
        title: 'Voice remote',
        events: [delivery],
        news: 'It has left our warehouse and should be with you in two days.',
        steps: [
          'The courier will text you a one-hour slot.',
          'It fits through the letterbox, so there’s no need to wait in.',
          'Hold 1 and 3 together to pair it with your box.',
        ],
      },
    ],
    highlights: [{ id: 'BILL_READY' }, { id: 'RECONTRACTING' }],
    experiments: { enable_my_orders_experiment: 'off' },
    locationContents: {
      tvScreenHero1: tvSlide('cinema'),
      vip: welcomeGift,
      recontractingOffer: renewal,
      productSettingsRecontract: renewal,
    },
    products: [
      satelliteTv('TV_ORVO_SOVREL_ROI', 'Orvo Sovrel', {
        price: '€35.00',
        contract: contract(12, 120),
      }),
      satelliteTv('MOV_COMP_ROI', 'Orvo Cinema', { price: '€13.00', contract: rolling }),
      satelliteBox('STB_GATEWAY_1', 'Orvo Brio box', { device: { isPrimary: true } }),
      broadband('ORVO_ROI_FTTH_BB_ULTRA', 'Ultrafast', {
        price: '€40.00',
        contract: contract(12, 120),
        connectionTechnology: 'ORFTTP',
        lineSpeeds: speeds([440, 500], [45, 50]),
      }),
      broadbandAddon('ORVOWIFIPACK', 'WiFi Ample', { price: '€4.00', contract: rolling }),
      broadbandDevice('HUB_ZTR40_ROI', 'Orvo Velocor+ Hub', { serialNumber: 'ZT40903317' }),
      talk('OT_VOIP_FREETIME_ROI', 'Freetime', { price: '€5.00', contract: rolling }),
    ],
  });
