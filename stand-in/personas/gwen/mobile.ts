import { type MobileAccount, sim } from '../../mobile/account';
import { handset, saved } from '../../mobile/builders';

/** Returns seven SIMs, which cover every status. */
export const gwensMobile = (): Partial<MobileAccount> => ({
  sims: [
    sim('sim-gwen', '07700900674', 25, { name: 'Gwen', used: 4 }),
    sim('sim-reception', '07700900675', 'unlimited', { name: 'Reception' }),
    sim('sim-dylan', '07700900676', 10, { name: 'Dylan', status: 'IS_RESTRICTED', used: 10 }),
    sim('sim-kitchen', '07700900677', 10, {
      name: 'Kitchen',
      status: 'IS_PENDING_CANCEL',
      used: 9.3,
    }),
    sim('sim-van', '07700900678', 2, { name: 'Old van', status: 'IS_CEASED' }),
    sim('sim-new-card', '07700900679', 10, { status: 'IS_PREACTIVE' }),
    sim('sim-carwyn', '07700900680', 50, {
      name: 'Carwyn',
      status: 'IS_PREACTIVE',
      kind: 'seamlessESim',
    }),
  ],
  handsets: [handset('handset-gwen', 'Arc 9 Pro', { status: 'IS_PREACTIVE', paymentsMade: 0 })],
  stashpot: [saved(0, 'sim-gwen', 2.5)],
});
