import type { BillingAccount, BillingAccountBillsArgs } from 'core/gateway/schema';
import { getBillingPeriod, listBills } from '../billing/bills';
import type { Call } from './call';

export const bills = {
  BillingAccount: {
    bills: (account: BillingAccount, { latest }: BillingAccountBillsArgs, { persona }: Call) =>
      listBills(account, persona).slice(0, latest ? 1 : undefined),

    predictedBills() {
      const { fromDate, toDate } = getBillingPeriod(1);
      return [{ fromDate: fromDate.slice(0, 10), toDate: toDate.slice(0, 10) }];
    },

    balance: (account: BillingAccount, _: unknown, { persona }: Call) => ({
      debtAmount: 0,
      billedAmount: listBills(account, persona)[0]?.total ?? 0,
    }),

    inventory(account: BillingAccount, _: unknown, { persona }: Call) {
      const tv = account.inventory?.tv;
      const products = persona.me.portfolio?.products
        ?.filter((product) => product?.category === 'TV')
        .map((product) => ({
          type: product?.type === 'TV_HW' ? 'HARDWARE' : 'NON_HARDWARE',
          catalogueProductId: product?.reference,
        }));
      return tv && { tv: { ...tv, products } };
    },
  },
};
