import { persona } from './persona';
import { contract, satelliteBox, satelliteTv } from './products';

export const moira = () =>
  persona({
    about: 'May use the app once she has added an e-mail address',
    name: { title: 'Mrs', first: 'Moira', last: 'Lennox' },
    birthDate: '1954-05-17',
    mobileNumber: '07700900742',
    address: {
      houseNumber: '8',
      street: 'Harbour View',
      town: 'Oban',
      countryCode: 'GBR',
      postCode: 'PA34 5LB',
    },
    customerNumber: '60177342',
    partyId: 'party-moira',
    refused: ['CAN_ACCESS_KOVA'],
    pendingActions: ['ADD_EMAIL_ADDRESS'],
    serviceStatus: 'GREY',
    products: [
      satelliteTv('BASEPACK_ORIGINAL', 'Orvo Original', {
        price: '£25.00',
        contract: contract(18, 204),
      }),
      satelliteBox('STB_GATEWAY_1', 'Orvo Brio box', { device: { isPrimary: true } }),
    ],
  });
