import type { LocationRequest } from 'platform/personalisation/port';
import type { LocationName } from 'telemetry/personalisation/locationNames';
import { json } from '../http';
import type { Personas } from '../personas';
import { choose, type Visitor } from './locationContents';
import { locations } from './locations';

type Question = { customerId: string; requests: LocationRequest[] };

/** Selects the content for each location, and stores the attributes that the app sends. */
export function createPersonalisation(personas: Personas) {
  const profiles = new Map<string, Visitor['attributes']>();
  const getAttributes = (trackingId: string) => profiles.get(trackingId) ?? {};

  return {
    getAttributes,
    clear: () => profiles.clear(),

    async respond(request: Request) {
      const { customerId, requests }: Question = await request.json();
      const persona = personas.list().find(({ trackingId }) => trackingId === customerId);
      if (!persona) return json({});

      const attributes = getAttributes(customerId);
      for (const { profileParameters } of requests) Object.assign(attributes, profileParameters);
      profiles.set(customerId, attributes);

      const contents = requests.map(({ name }) => {
        const location = locations[name.replace(/^dev\./, '') as LocationName];
        return [name, location && choose(location, { persona, attributes })];
      });
      return json(Object.fromEntries(contents));
    },
  };
}
