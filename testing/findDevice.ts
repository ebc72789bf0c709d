import type { StandIn } from '../stand-in/createStandIn';

/** Returns a device of a sample customer's home from the stand-in's data. */
export function findDevice(standIn: StandIn, name: string, as = 'amara') {
  const device = standIn.personas.find(as)?.home?.devices.find((device) => device.name === name);
  if (!device) throw new Error(`Nothing in this home is called ${name}`);
  return device;
}
