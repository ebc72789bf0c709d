import type {
  BillingAccount,
  MobileDevicesArgs,
  MobilePlansArgs,
  MobileStashpotMutationsRollDataToPlanArgs,
  MutationMobileArgs,
  StashpotTransactionDataArgs,
} from 'core/gateway/schema';
import { GraphQLError } from 'graphql';
import { canBeSwapped, type MobileAccount, wordAmount } from '../mobile/account';
import { describePlan } from '../mobile/sims';
import {
  balanceOf,
  listEligibleSims,
  listIncrements,
  listTransactions,
  roll,
} from '../mobile/stashpot';
import type { Call } from './call';

// If a value is a function, GraphQL calls it with the field's arguments, and only if the query asks
// for the field.

const measured =
  (gigabytes: number) =>
  ({ unit, decimalPlaces }: StashpotTransactionDataArgs) =>
    Number((gigabytes * (unit === 'MB' ? 1000 : 1)).toFixed(decimalPlaces ?? 0));

const describeStashpot = (account: MobileAccount) => ({
  currentBalance: wordAmount(balanceOf(account)),
  hasEnoughDataToRoll: listIncrements(account).length > 0,
  rollOptions: {
    eligiblePlans: listEligibleSims(account).map(({ id }) => id),
    availableIncrements: listIncrements(account).map(wordAmount),
  },
});

const describeHistory = (account: MobileAccount) => ({
  closingBalanceValue: measured(balanceOf(account)),
  transactions: listTransactions(account).map(({ simId, day, type, amount, balance }) => ({
    serviceInstanceId: simId,
    date: day,
    activityType: type,
    data: measured(amount),
    newBalanceValue: measured(balance),
  })),
});

export const mobile = {
  Query: {
    mobile: (_: unknown, __: unknown, { persona }: Call) => ({
      plans: ({ status, id }: MobilePlansArgs) =>
        persona.mobile.sims
          .filter((sim) => (status?.includes(sim.status) ?? true) && (!id || sim.id === id))
          .map(describePlan),
      devices: ({ status }: MobileDevicesArgs) =>
        persona.mobile.handsets
          .filter((handset) => status?.includes(handset.status) ?? true)
          .map(({ id, status: primary, manufacturer, model }) => ({
            id,
            status: { primary },
            characteristics: { manufacturer, model },
          })),
      account: { stashpot: describeStashpot(persona.mobile) },
    }),
  },

  Customer: {
    mobile: (_: unknown, __: unknown, { persona }: Call) => ({
      handsets: persona.mobile.handsets.map((handset) => ({
        portfolioProductId: handset.id,
        swapEligible: canBeSwapped(handset),
      })),
    }),
  },

  BillingAccount: {
    stashpot: ({ type }: BillingAccount, _: unknown, { persona }: Call) =>
      type === 'mobile' ? { transactionHistory: describeHistory(persona.mobile) } : null,
  },

  Mutation: {
    mobile(_: unknown, { accountNumber }: MutationMobileArgs, { persona }: Call) {
      const own = persona.me.billingAccount?.find(({ type }) => type === 'mobile');
      if (own?.accountNumber !== accountNumber) throw new GraphQLError('No such mobile account');

      const rollDataToPlan = ({ id, amount }: MobileStashpotMutationsRollDataToPlanArgs) => ({
        success: !persona.refused.includes('CAN_ROLL_STASHPOT') && roll(persona.mobile, id, amount),
      });
      return { account: { stashpot: { rollDataToPlan } } };
    },
  },
};
