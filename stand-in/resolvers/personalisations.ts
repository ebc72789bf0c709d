import type { Personalisation, QueryPersonalisationsArgs } from 'core/gateway/schema';
import type { Call } from './call';

export const personalisations = {
  Query: {
    personalisations: (
      _: unknown,
      { components }: QueryPersonalisationsArgs,
      { persona }: Call,
    ): Personalisation[] =>
      components.flatMap((component) =>
        component?.reference === 'my_orvo_tv.hero.no_1'
          ? {
              reference: component.reference,
              experience: persona.chooseTvHero?.(persona) || 'carousel',
            }
          : [],
      ),
  },
};
