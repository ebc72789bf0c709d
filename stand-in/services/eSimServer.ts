import { json, type Service } from '../http';
import { getMatchingId } from '../mobile/eSimProfiles';
import { activateSim, waitsForInstallation } from '../mobile/sims';
import type { Personas } from '../personas';

/** Provides each eSIM once, to the device that sends its matching id. The SIM is then active. */
export const createESimServer =
  (personas: Personas): Service =>
  async (request) => {
    const { matchingId } = await request.json();
    for (const customer of personas.list()) {
      const waiting = customer.mobile.sims.filter(waitsForInstallation);
      const sim = waiting.find((sim) => getMatchingId(sim) === matchingId);
      if (!sim) continue;
      activateSim(customer, sim);
      return json({ done: true });
    }
    return json({ message: 'No eSIM with this matching id is waiting to be installed' }, 404);
  };
