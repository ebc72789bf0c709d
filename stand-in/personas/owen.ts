import { persona } from './persona';
import { broadband, broadbandDevice, contract, speeds } from './products';

export const owen = () =>
  persona({
    about: 'Has just joined, with an older hub that the app cannot manage',
    name: { title: 'Mr', first: 'Owen', last: 'Hartley' },
    birthDate: '1966-12-12',
    mobileNumber: '07700900293',
    address: {
      houseNumber: '52',
      street: 'Fellside Road',
      town: 'Kendal',
      locality: 'Cumbria',
      countryCode: 'GBR',
      postCode: 'LA9 4NJ',
    },
    customerNumber: '69917350',
    partyId: 'party-owen',
    products: [
      broadband('BB_SUPERFAST_80', 'Superfast 80', {
        price: '£29.00',
        contract: contract(18, 542),
        isEarlyLife: true,
        lineSpeeds: speeds([48, 67], [12, 17]),
      }),
      broadbandDevice('BB_MODEM_HUBMURRA_DELIVERED_ORVO_OWNED', 'Orvo Hub Murra', {
        serialNumber: 'HM30448215',
      }),
    ],
  });
