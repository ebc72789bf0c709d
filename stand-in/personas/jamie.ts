import { sim } from '../mobile/account';
import { saved } from '../mobile/builders';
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
    mobile: {
      sims: [
        sim('sim-jamie-phone', '07700900368', 50, { name: 'My phone', used: 31 }),
        sim('sim-jamie', '07700900369', 10, {
          name: 'Jamie',
          status: 'IS_PREACTIVE',
          kind: 'seamlessESim',
        }),
      ],
      stashpot: [saved(1, 'sim-jamie-phone', 0.4), saved(0, 'sim-jamie-phone', 0.24)],
    },
    highlights: [{ id: 'BILL_READY' }, { id: 'INSTALL_ESIM', actionable: { id: 'sim-jamie' } }],
    experiments: { enable_vip_tab_bar_badge: 'off', guidance_rail_peeking_v2: 'off' },
    locationContents: {
      // The hub uses this value as the key of its hero. The offer disappears once Jamie has
      // registered his interest or has broadband.
      broadbandScreenHero: ({ persona, attributes }) =>
        !attributes.fttp_interest &&
        !persona.me.portfolio?.broadband &&
        'register_interest_fttp_hero',
    },
    products: [
      mobile('MOBILE_SIM_50GB', '50GB SIM plan', { price: '£15.00', contract: contract(12, 35) }),
    ],
  });
