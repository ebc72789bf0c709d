import { persona } from './persona';
import { contract, mobile } from './products';

export const declan = () =>
  persona({
    about: 'May not use the app, and no journey can change that',
    name: { title: 'Mr', first: 'Declan', last: 'Hurst' },
    birthDate: '1985-03-29',
    mobileNumber: '07700900923',
    address: {
      houseNumber: '64',
      street: 'Cavendish Road',
      town: 'Salford',
      countryCode: 'GBR',
      postCode: 'M7 4WW',
    },
    customerNumber: '80266081',
    partyId: 'party-declan',
    refused: ['CAN_ACCESS_KOVA'],
    pendingActions: ['UPDATE_EMAIL'],
    products: [
      mobile('MOBILE_SIM_50GB', '50GB SIM plan', { price: '£15.00', contract: contract(12, 118) }),
    ],
  });
