import { inDays } from '../personas/dates';
import { type Handset, mobileAccount, sim, type Transaction } from './account';

const dayAgo = (days: number) => inDays(-days).slice(0, 10);

/**
 * Returns a transaction for data that was left over at the end of a month. The last month ended
 * five days ago.
 */
const saved = (monthsAgo: number, simId: string, amount: number): Transaction => ({
  simId,
  day: dayAgo(5 + Math.round(monthsAgo * 30.4)),
  type: 'SAVED',
  amount,
});

const rolled = (daysAgo: number, simId: string, amount: number): Transaction => ({
  simId,
  day: dayAgo(daysAgo),
  type: 'ROLLED_TO_PLAN',
  amount: -amount,
});

const handset = (id: string, model: string, details: Partial<Handset>): Handset => ({
  id,
  manufacturer: 'Halden',
  model,
  colour: 'Graphite',
  status: 'IS_ACTIVE',
  paymentsMade: 4,
  monthly: 24,
  ...details,
});

export const amarasMobile = () =>
  mobileAccount({
    sims: [
      sim('sim-amara', '07700900142', 25, { name: 'Amara', used: 6.5 }),
      sim('sim-maya', '07700900143', 10, { name: 'Maya', used: 8.2 }),
      sim('sim-spare', '07700900144', 2, { used: 0.8 }),
      sim('sim-work', '07700900145', 'unlimited', { name: 'Work phone', kind: 'eSim' }),
    ],
    handsets: [
      handset('handset-returned', 'Arc 7', { status: 'IS_CEASED', paymentsMade: 24 }),
      handset('handset-amara', 'Arc 9', { paymentsMade: 19 }),
      handset('handset-maya', 'Arc 9', { colour: 'Lilac' }),
    ],
    stashpot: [
      saved(5, 'sim-amara', 4.2),
      saved(5, 'sim-spare', 1.5),
      rolled(139, 'sim-maya', 2),
      saved(4, 'sim-amara', 6),
      saved(4, 'sim-spare', 0.75),
      rolled(104, 'sim-maya', 3),
      saved(3, 'sim-amara', 3.35),
      saved(3, 'sim-spare', 1.2),
      { day: dayAgo(88), type: 'REWARD', amount: -10 },
      saved(2, 'sim-amara', 7.5),
      saved(2, 'sim-spare', 0.5),
      rolled(47, 'sim-maya', 5),
      saved(1, 'sim-amara', 2.8),
      saved(1, 'sim-spare', 1),
      rolled(19, 'sim-maya', 2),
      rolled(9, 'sim-maya', 1),
      saved(0, 'sim-amara', 5.45),
      saved(0, 'sim-spare', 1.25),
    ],
  });

export const jamiesMobile = () =>
  mobileAccount({
    sims: [
      sim('sim-jamie-phone', '07700900368', 50, { name: 'My phone', used: 31 }),
      sim('sim-jamie', '07700900369', 10, {
        name: 'Jamie',
        status: 'IS_PREACTIVE',
        kind: 'seamlessESim',
      }),
    ],
    stashpot: [saved(1, 'sim-jamie-phone', 0.4), saved(0, 'sim-jamie-phone', 0.24)],
  });

/** Seven SIMs, covering every status. */
export const gwensMobile = () =>
  mobileAccount({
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

export const rhyssMobile = () =>
  mobileAccount({ sims: [sim('sim-rhys', '07700900815', 'unlimited', { name: 'Rhys' })] });

export const ciansMobile = () =>
  mobileAccount({
    sims: [sim('sim-cian', '0209142788', 25, { used: 11.4 })],
    stashpot: [saved(1, 'sim-cian', 3), saved(0, 'sim-cian', 5.2)],
  });
