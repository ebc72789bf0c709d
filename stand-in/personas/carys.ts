import { smallFlat } from '../homeWifi/homes/flats';
import { inDays } from './dates';
import { persona } from './persona';
import {
  broadband,
  broadbandDevice,
  contract,
  puck,
  rolling,
  smartTvSet,
  speeds,
  streamingTv,
} from './products';

export const carys = () =>
  persona({
    about: 'Watches television over the internet',
    name: { title: 'Miss', first: 'Carys', last: 'Morgan' },
    birthDate: '1995-04-09',
    mobileNumber: '07700900820',
    address: {
      houseNumber: '31',
      street: 'Pontcanna Terrace',
      town: 'Cardiff',
      countryCode: 'GBR',
      postCode: 'CF11 9HS',
    },
    customerNumber: '65521078',
    partyId: 'party-carys',
    loyalty: {
      years: 0,
      hasJoined: false,
      barredBy: { code: 'IN_ARREARS', reason: 'A payment is overdue' },
    },
    home: smallFlat(),
    isInsured: true,
    products: [
      streamingTv('ZELT_TV_ORVO_SOVREL', 'Orvo Sovrel', {
        price: '£29.00',
        contract: contract(18, 410),
      }),
      streamingTv('ZELT_TV_KIDS', 'Orvo Kids', {
        price: '£6.00',
        contract: rolling,
        status: 'PENDING_CANCEL',
        viewingEndDate: inDays(19),
      }),
      streamingTv('ZELT_WHOLE_HOME', 'Whole Home', { price: '£12.00', contract: rolling }),
      streamingTv('ZELT_NETFLIX_STANDARD_WITH_ADS', 'Netflix Standard with ads'),
      smartTvSet('ZEMBA_MEDIUM', 'Lumira 55″', {
        price: '£19.00',
        creditAgreement: { finalRepaymentDate: inDays(1440) },
        device: { isPrimary: true, colour: { displayValue: 'Ocean blue', value: 'OCEAN_BLUE' } },
        isEarlyLife: true,
      }),
      puck('MULTISCREEN_PUCK', 'Tallis puck', { isEarlyLife: true }),
      broadband('ORVO_FULL_FIBRE_150_BROADBAND', 'Full Fibre 150', {
        price: '£28.00',
        contract: contract(18, 410),
        connectionTechnology: 'CFFTTP',
        lineSpeeds: speeds([130, 155], [25, 30]),
      }),
      broadbandDevice('HUB_ZTR40', 'Orvo Velocor+ Hub', { serialNumber: 'ZT40271906' }),
    ],
  });
