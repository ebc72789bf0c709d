import { quaysideFlat } from '../homeWifi/homes/flats';
import { niamhsHelpRequests } from './helpRequests';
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
    home: quaysideFlat(),
    helpRequests: niamhsHelpRequests(),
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
