import { sim } from '../mobile/account';
import { holds } from './holds';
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
    mobile: { sims: [sim('sim-rhys', '07700900815', 'unlimited', { name: 'Rhys' })] },
    highlights: [{ id: 'CANCELLED_MANDATE' }],
    // Sees the updates below Home's picture instead of above it.
    experiments: { change_guidance_rail_placement: 'off' },
    chooseTvHero: (customer) => !holds(customer, 'SP_COMP_ALL') && 'static:derby-day',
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
