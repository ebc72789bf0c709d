import type { StandIn } from '../stand-in/createStandIn';

/** A device of a sample customer's home, as the platform holds it. */
export function findDevice(standIn: StandIn, name: string, as = 'amara') {
  const device = standIn.personas.find(as)?.home?.devices.find((device) => device.name === name);
  if (!device) throw new Error(`Nothing in this home is called ${name}`);
  return device;
}
