import { hubInItsBox } from '../homeWifi/homes/hubInItsBox';
import { persona } from './persona';
import { broadband, broadbandDevice, contract, speeds } from './products';

export const priya = () =>
  persona({
    about: 'Has to verify her e-mail address first',
    name: { title: 'Mrs', first: 'Priya', last: 'Nair' },
    birthDate: '1978-08-30',
    mobileNumber: '07700900511',
    address: {
      houseNumber: '129',
      street: 'Evington Park Road',
      town: 'Leicester',
      countryCode: 'GBR',
      postCode: 'LE2 1PR',
    },
    customerNumber: '63309714',
    partyId: 'party-priya',
    pendingActions: ['VERIFY_EMAIL'],
    home: hubInItsBox(),
    // Her services cannot be checked yet.
    experiments: { kova_11324_rag_status_guidance_tile: 'red' },
    products: [
      broadband('BB_SUPERFAST_80', 'Superfast 80', {
        price: '£29.00',
        contract: contract(18, 527),
        isEarlyLife: true,
        lineSpeeds: speeds([54, 74], [15, 19]),
      }),
      broadbandDevice('HUB_ZTR40', 'Orvo Velocor+ Hub', { serialNumber: 'ZT40118862' }),
      broadbandDevice('HUB_NOVA', 'Orvo Ample Hub', {
        serialNumber: 'HN20560937',
        status: 'CEASED',
      }),
    ],
  });
