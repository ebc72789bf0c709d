import { jamiesMobile } from '../mobile/samples';
import { persona } from './persona';
import { contract, mobile } from './products';

export const jamie = () =>
  persona({
    about: 'Has mobile only, not yet linked to the customer records',
    name: { title: 'Mr', first: 'Jamie', last: 'Sutherland' },
    birthDate: '2001-02-23',
    mobileNumber: '07700900368',
    address: {
      houseName: 'Flat 3/1',
      houseNumber: '52',
      street: 'Dennistoun Street',
      town: 'Glasgow',
      countryCode: 'GBR',
      postCode: 'G31 2QT',
    },
    customerNumber: '80355120',
    mobile: jamiesMobile(),
    products: [
      mobile('MOBILE_SIM_50GB', '50GB SIM plan', { price: '£15.00', contract: contract(12, 35) }),
    ],
  });
