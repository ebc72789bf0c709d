import {
  type ContentQueryOptions,
  transformContentWithoutIncludes,
  useTraceKOVAV2Content,
} from 'core/content';
import type { Journey } from '../dynamicContent';
import { includeArticleOf } from './includes';

function transformJourney(body: string): Journey | null {
  const journey = transformContentWithoutIncludes<Journey>(body)?.[0];
  if (!journey) return null;
  const { journey_id, action, title, new_tile } = journey;
  return { journey_id, action, title, new_tile };
}

export const useKovaV2ContentStackJourney = (
  id: string,
  options?: ContentQueryOptions<Journey | null>,
) =>
  useTraceKOVAV2Content({
    id,
    request: { endpoint: 'journey', query: { journey_id: id } },
    includedContent: includeArticleOf('action'),
    transform: transformJourney,
    options,
  });
