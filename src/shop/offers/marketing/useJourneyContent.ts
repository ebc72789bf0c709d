import { type ContentQueryOptions, useKOVAV2Content } from 'core/content';
import { type JourneyContent, transformJourney } from './journeyContent';

type Request<Data> = {
  ids: readonly string[];
  includedContent?: readonly string[];
  config: { transformResponse: (body: string) => Data };
  options?: ContentQueryOptions<Data>;
};

const useKOVAV2Journeys = <Data>({ ids, config, ...query }: Request<Data>) =>
  useKOVAV2Content({
    ...query,
    id: ids.join(','),
    request: { endpoint: 'journey', query: { journey_id: { $in: ids } } },
    transform: config.transformResponse,
  });

/**
 * Fetches the tiles of these journeys. The tiles are in the order of the response, not of `ids`.
 */
export const useJourneyContent = (
  ids: readonly string[] = [],
  options?: ContentQueryOptions<JourneyContent[]>,
) => useKOVAV2Journeys({ ids, config: { transformResponse: transformJourney }, options });
