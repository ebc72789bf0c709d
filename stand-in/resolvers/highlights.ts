import type { QueryHighlightsArgs } from 'core/gateway/schema';
import { listHighlights } from '../highlights/raised';
import type { Call } from './call';

const places = { update: 'HOMEPAGE_CUSTOMER_GUIDANCE', action: 'HOMEPAGE_CUSTOMER_ACTIONS' };

export const highlights = {
  Query: {
    highlights: (_: unknown, { context }: QueryHighlightsArgs, { persona }: Call) =>
      listHighlights(persona).filter(({ as }) => as.some((place) => places[place] === context)),
  },
};
