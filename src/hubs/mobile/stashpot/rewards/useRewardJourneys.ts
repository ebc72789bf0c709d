import { KovaEnvironmentVariables } from 'config/settings';
import { environmentUrl } from 'config/urls';
import { useKOVAV2ContentStackLink } from 'content/queries/useLink';
import { useJourneyContent } from 'shop/offers/marketing/useJourneyContent';

/** The journey for customers who would rather roll their data into a plan. */
export const OPTIONS_JOURNEY = 'stashpot_rewards_options';

/** In display order. */
const journeyIds = [
  'stashpot_rewards_devices_featured',
  'stashpot_rewards_devices_browse',
  'stashpot_rewards_tablets_featured',
  'stashpot_rewards_tablets_browse',
  'stashpot_rewards_accessories_featured',
  'stashpot_rewards_accessories_browse',
  OPTIONS_JOURNEY,
];

export function useRewardJourneys() {
  const { data = [], isLoading } = useJourneyContent(journeyIds);
  const { data: link } = useKOVAV2ContentStackLink('mobile-stashpot');
  const isLive = KovaEnvironmentVariables.getValue('ORVO_CONTENT_KOVA_V2_ENV') === 'prod';
  const optionsUrl = environmentUrl((isLive ? link?.urls?.prod : link?.default_url) || undefined);

  const journeys = journeyIds
    .flatMap((id) => data.find(({ journeyId }) => journeyId === id) ?? [])
    .map((journey) =>
      journey.journeyId === OPTIONS_JOURNEY && optionsUrl
        ? { ...journey, internalUrl: optionsUrl }
        : journey,
    );
  return { journeys, isLoading };
}
