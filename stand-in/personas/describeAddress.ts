import type { Customer } from 'core/gateway/schema';

export function describeAddress({ me }: { me: Customer }) {
  const { houseName, houseNumber, street, town, postCode } =
    me.customerDetails?.addresses?.[0] ?? {};
  const door = houseNumber ? `${houseNumber} ${street}` : street;
  return [houseName, door, town, postCode].filter(Boolean).join(', ');
}
