import type { Personalisation, QueryPersonalisationsArgs } from 'core/gateway/schema';
import { personalisationComponents } from 'telemetry/personalisation/locationNames';
import { holds } from '../personas/holds';
import type { Persona } from '../personas/persona';
import type { Call } from './call';

/** Returns the hero of the TV tab. Most customers get the carousel. */
function chooseHero(customer: Persona) {
  if (customer.id === 'carys') return 'video:last-keeper';
  const isForSport = customer.id === 'rhys' && !holds(customer, 'SP_COMP_ALL');
  return isForSport ? 'static:derby-day' : 'carousel';
}

export const personalisations = {
  Query: {
    personalisations: (
      _: unknown,
      { components }: QueryPersonalisationsArgs,
      { persona }: Call,
    ): Personalisation[] =>
      components.flatMap((component) =>
        component?.reference === personalisationComponents.tvScreenHero1
          ? { reference: component.reference, experience: chooseHero(persona) }
          : [],
      ),
  },
};
