import { type MobileAccount, sim } from '../../mobile/account';
import { dayAgo, handset, rolled, saved } from '../../mobile/builders';

export const amarasMobile = (): Partial<MobileAccount> => ({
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
