import { KovaEnvironmentVariables } from 'config/settings';
import { transformContentWithoutIncludes, useKOVAV2Content } from 'core/content';

/** The addresses of a journey's page in the test environment and on the live site. */
export type OnboardingUrls = { dev?: string; prod?: string };

type AppAction = { action?: { open?: { url_internal?: { e05_url?: string; url?: string } }[] } };

const useKOVAV2CSAppAction = ({ id }: { id: string }) =>
  useKOVAV2Content({
    id,
    request: { endpoint: 'deeplink_actions', query: { orvo_id: id } },
    transform: transformContentWithoutIncludes<AppAction>,
  });

export const chooseUrl = ({ dev, prod }: OnboardingUrls) =>
  KovaEnvironmentVariables.getValue('ORVO_CONTENT_KOVA_V2_ENV') === 'prod' ? prod : dev;

/** Returns the address where a journey begins. Editors set it in the content item with this id. */
export function useSetOnboardingUrls(id: 'legacyOnboard' | 'tempZeltOnboard') {
  const { data, error, isFetching, refetch } = useKOVAV2CSAppAction({ id });
  const page = data?.[0]?.action?.open?.[0]?.url_internal;
  const urls: OnboardingUrls = { dev: page?.e05_url, prod: page?.url };
  const isUsable = Boolean(chooseUrl(urls));

  return {
    onboardingUrls: isUsable ? urls : undefined,
    /** True if there is no address and none is loading. */
    isMissing: !isUsable && !isFetching,
    error,
    refetch,
  };
}
