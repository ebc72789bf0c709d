import { sim } from '../mobile/account';
import { saved } from '../mobile/builders';
import { persona } from './persona';
import { contract, mobile } from './products';

export const cian = () =>
  persona({
    about: 'Lives in Ireland and has mobile only, on a bill that somebody else pays',
    name: { title: 'Mr', first: 'Cian', last: 'Gallagher' },
    birthDate: '2003-06-09',
    mobileNumber: '0209142788',
    address: {
      houseNumber: '18',
      street: 'Shandon Steps',
      town: 'Cork',
      locality: 'County Cork',
      countryCode: 'IRL',
      postCode: 'T23 K4P8',
    },
    customerNumber: '71902236',
    partyId: 'party-cian',
    refused: ['VIEW_BILL', 'CAN_ROLL_STASHPOT'],
    mobile: {
      sims: [sim('sim-cian', '0209142788', 25, { used: 11.4 })],
      stashpot: [saved(1, 'sim-cian', 3), saved(0, 'sim-cian', 5.2)],
    },
    products: [
      mobile('MOBILE_SIM_25GB', '25GB SIM plan', { price: '€15.00', contract: contract(12, 210) }),
    ],
  });
