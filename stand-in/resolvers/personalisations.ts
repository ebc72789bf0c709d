import type { Personalisation, QueryPersonalisationsArgs } from 'core/gateway/schema';
import { personalisationComponents } from 'telemetry/personalisation/locationNames';
import type { Call } from './call';

export const personalisations = {
  Query: {
    personalisations: (
      _: unknown,
      { components }: QueryPersonalisationsArgs,
      { persona }: Call,
    ): Personalisation[] =>
      components.flatMap((component) =>
        component?.reference === personalisationComponents.tvScreenHero1
          ? {
              reference: component.reference,
              experience: persona.chooseTvHero?.(persona) || 'carousel',
            }
          : [],
      ),
  },
};
