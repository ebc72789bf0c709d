import { json, type Service } from '../http';
import { getMatchingId } from '../mobile/eSimProfiles';
import { activateSim, waitsForInstallation } from '../mobile/sims';
import type { Personas } from '../personas';

/** Hands each eSIM out once, to whoever knows its matching id. The SIM is then in use. */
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
    return json({ message: 'No such eSIM waits to be installed' }, 404);
  };
