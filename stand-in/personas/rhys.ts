import { rhyssMobile } from '../mobile/samples';
import { persona } from './persona';
import { contract, mobile, puck, rolling, streamingTv } from './products';

export const rhys = () =>
  persona({
    about: 'Is linked, but the app has to look that up',
    name: { title: 'Mr', first: 'Rhys', last: 'Bevan' },
    birthDate: '1990-10-04',
    mobileNumber: '07700900815',
    address: {
      houseNumber: '21',
      street: 'Bryn Terrace',
      town: 'Swansea',
      countryCode: 'GBR',
      postCode: 'SA3 4HD',
    },
    customerNumber: '80412957',
    partyId: 'party-rhys',
    hidesPartyId: true,
    triesTvHub: true,
    mobile: rhyssMobile(),
    products: [
      streamingTv('ZELT_TV_ENTRY_PACK', 'Orvo Starter', {
        price: '£15.00',
        contract: contract(18, 330),
      }),
      streamingTv('ZELT_WHOLE_HOME', 'Whole Home', { price: '£12.00', contract: rolling }),
      puck('MULTISCREEN_PUCK', 'Tallis puck', { device: { isPrimary: true } }),
      puck('MULTISCREEN_PUCK', 'Tallis puck', { device: { isPrimary: false } }),
      puck('MULTISCREEN_PUCK', 'Tallis puck', { device: { isPrimary: false } }),
      mobile('MOBILE_SIM_UNLIMITED', 'Unlimited SIM plan', {
        price: '£25.00',
        contract: contract(12, 290),
      }),
    ],
  });
