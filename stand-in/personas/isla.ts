import { hubInItsBox } from '../homeWifi/homes/hubInItsBox';
import { hubOnboardingEntry } from '../personalisation/locationContents';
import { persona } from './persona';
import { broadband, broadbandAddon, broadbandDevice, contract, rolling, speeds } from './products';

export const isla = () =>
  persona({
    about: 'Has a new hub to plug in, and an older one to send back',
    name: { title: 'Ms', first: 'Isla', last: 'Ferguson' },
    birthDate: '1988-09-21',
    mobileNumber: '07700900437',
    address: {
      houseNumber: '9',
      street: 'Kirkgate Wynd',
      town: 'Perth',
      countryCode: 'GBR',
      postCode: 'PH1 5TF',
    },
    customerNumber: '69930812',
    partyId: 'party-isla',
    home: hubInItsBox(),
    locationContents: { hubOnboardingEntry },
    // Her services cannot be checked yet.
    experiments: { kova_11324_rag_status_guidance_tile: 'red' },
    products: [
      broadband('ORVO_FIBRE_SOGEA_80_BROADBAND', 'Superfast 80', {
        price: '£29.00',
        contract: contract(18, 538),
        lineSpeeds: speeds([58, 76], [16, 19]),
      }),
      broadbandAddon('ORVOWIFIPACK', 'WiFi Ample', { price: '£4.00', contract: rolling }),
      broadbandDevice('HUB_NOVA', 'Orvo Ample Hub', { serialNumber: 'HN20884406' }),
      broadbandDevice('BB_MODEM_HUBMURRA_5_DELIVERED', 'Orvo Hub Murra', {
        serialNumber: 'HM30119472',
        status: 'CEASED',
        subStatus: 'AWAITING_RETURN',
      }),
    ],
  });
