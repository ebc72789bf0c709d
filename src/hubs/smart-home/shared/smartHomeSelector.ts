import type { UserProfileQuery } from 'core/operations/userProfile.generated';

const SmartHomeProductType = { STECH_HW: 'STECH_HW', STECH_SUB: 'STECH_SUB' } as const;

export type SmartHomeProduct = Record<'reference' | 'type' | 'status' | 'name', string | null>;

/** Returns the customer's devices and plans. */
export function smartHomeSelector({ me }: UserProfileQuery) {
  const held = (me?.portfolio?.smartHomeProducts ?? []).map(
    (product): SmartHomeProduct => ({
      reference: product?.reference ?? null,
      type: product?.type ?? null,
      status: product?.status ?? null,
      name: product?.name ?? null,
    }),
  );
  return {
    products: held.filter(({ type }) => type === SmartHomeProductType.STECH_HW),
    subscriptions: held.filter(({ type }) => type === SmartHomeProductType.STECH_SUB),
  };
}
