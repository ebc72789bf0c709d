import { KovaEnvironmentVariables } from 'config/settings';
import type { Journey } from 'content/dynamic/dynamicContent';
import { transformContent } from 'core/content/transformContent';

export type JourneyContent = ReturnType<typeof formatJourneyContent>;

/** Omits journeys without a tile. */
export function transformJourney(body: string) {
  const journeys = transformContent<Journey>(body);
  if (!journeys) throw new TypeError('The response has no list of journeys');
  return journeys.filter(({ new_tile }) => new_tile).map(formatJourneyContent);
}

function formatJourneyContent({ journey_id, new_tile: tile = {}, action }: Journey) {
  const target = action?.open?.[0];
  const isDev = KovaEnvironmentVariables.getValue('ORVO_CONTENT_KOVA_V2_ENV') === 'dev';
  const urlField = isDev ? 'e05_url' : 'url';
  return {
    title: tile.title ?? '',
    body: tile.body ?? '',
    image: tile.image,
    blurhash: tile.blur_hash?.blurHash,
    journeyId: journey_id,
    type: tile.type,
    action: action?.open,
    internalUrl: target?.url_internal?.[urlField],
    externalUrl: target?.url_external?.[urlField],
  };
}
