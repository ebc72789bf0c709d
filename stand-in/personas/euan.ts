import { delivery } from '../orders/openOrder';
import { vendraTasklistEntrypoint } from '../personalisation/locationContents';
import { inDays } from './dates';
import { persona } from './persona';
import { contract, smartTvSet, streamingTv } from './products';

export const euan = () =>
  persona({
    about: 'Has ordered a Lumira television, which is on its way',
    name: { title: 'Mr', first: 'Euan', last: 'Sinclair' },
    birthDate: '1990-09-23',
    mobileNumber: '07700900356',
    address: {
      houseNumber: '8',
      street: 'Marchmont Lane',
      town: 'Edinburgh',
      countryCode: 'GBR',
      postCode: 'EH9 1HX',
    },
    customerNumber: '67730412',
    partyId: 'party-euan',
    orders: [
      {
        title: 'Lumira 65″',
        events: [delivery],
        news: 'Your TV is packed and waiting for the van.',
        steps: [
          'We’ll text you a two-hour slot the evening before.',
          'Two of us will carry it to any room you like.',
          'Plug it in, join your WiFi and you’re watching.',
        ],
      },
    ],
    highlights: [{ id: 'TRIPLE_PLAY_ONBOARDING' }, { id: 'CREDIT_AGREEMENT' }],
    locationContents: { vendraTasklistEntrypoint },
    products: [
      streamingTv('ZELT_TV_ORVO_SOVREL', 'Orvo Sovrel', {
        status: 'PREACTIVE',
        price: '£29.00',
        contract: contract(18, 545),
      }),
      smartTvSet('ZEMBA_LARGE', 'Lumira 65″', {
        status: 'PREACTIVE',
        price: '£24.00',
        creditAgreement: { finalRepaymentDate: inDays(1460) },
        device: { isPrimary: true, colour: { displayValue: 'Forest green', value: 'green' } },
        isEarlyLife: true,
      }),
    ],
  });
