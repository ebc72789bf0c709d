import { selectCustomer } from 'core/customer';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { ErrorLayout, LoadingLayout } from 'design/status';
import { screens } from 'helpers/analyticsKeys';
import { KEXOnboardingActionsWebView } from './KEXOnboardingActionsWebView';
import { useSetOnboardingUrls } from './useSetOnboardingUrls';
import { useTrackJourney } from './useTrackJourney';

/** Renders the web journey in which customers verify their email address or their account. */
export function KEXOnboardingActions() {
  const { onboardingUrls, isMissing, error, refetch } = useSetOnboardingUrls('tempZeltOnboard');
  const profile = useUserProfileQuery({}, { select: selectCustomer });
  const customer = profile.data;
  useTrackJourney(screens.KEXOnboarding);

  if (!customer && profile.isError) {
    return <ErrorLayout error={profile.error} onPress={profile.refetch} />;
  }
  if (isMissing) return <ErrorLayout error={error} onPress={refetch} />;
  if (!customer || !onboardingUrls) return <LoadingLayout />;
  return (
    <KEXOnboardingActionsWebView
      onboardingUrls={onboardingUrls}
      includeGeoCookie={customer.isLocaleKnown}
      refetchUserProfile={profile.refetch}
    />
  );
}
