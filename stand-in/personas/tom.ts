import { persona } from './persona';
import { contract, satelliteBox, satelliteTv } from './products';

export const tom = () =>
  persona({
    about: 'May not use the app',
    name: { title: 'Mr', first: 'Tom', last: 'Whitfield' },
    birthDate: '1969-12-11',
    mobileNumber: '07700900677',
    address: {
      houseName: 'The Old Forge',
      street: 'Church Lane',
      town: 'Ludlow',
      countryCode: 'GBR',
      postCode: 'SY8 1AP',
    },
    customerNumber: '62998460',
    partyId: 'party-tom',
    refused: ['CAN_ACCESS_KOVA'],
    products: [
      satelliteTv('BASEPACK_ORIGINAL', 'Orvo Original', {
        price: '£25.00',
        contract: contract(18, 10),
      }),
      satelliteBox('STB_GATEWAY_1', 'Orvo Brio box', { device: { isPrimary: true } }),
    ],
  });
