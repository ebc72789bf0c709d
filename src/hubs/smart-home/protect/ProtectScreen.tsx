import { protect } from 'config/copy/smartHome';
import { CmsPageVariant, type PageState, selectPodByKey } from 'content/page';
import { useMissingContentLog } from 'content/page/MissingContent';
import { ScreenWithHeader } from 'design/frames';
import { hubs, screens } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { useHubReport } from 'telemetry/analytics/useHubReport';
import { EmbeddedWebView } from 'webPages/screens/EmbeddedWebView';

const podKey = 'zuviz3.orvoProtect';

/** The Protect tab. Shows the website of the insurance, whose URL comes from content. */
export const ProtectScreen = () => (
  <CmsPageVariant cmsPageKey={ScreenRegistry.PROTECT_SCREEN.cmsKey} alwaysRender>
    {(page) => <InsuranceSite {...page} />}
  </CmsPageVariant>
);

function InsuranceSite({ pageVariant, isPending, isError, error, refetch }: PageState) {
  const pod = selectPodByKey(pageVariant, podKey);
  const url = pod?.cta?.[0]?.url ?? '';
  useMissingContentLog(!isPending && !pod && `CCv2 POD failed to load: ${podKey}`);
  useHubReport(hubs.protect, screens.main, !!url && { url });

  if (isPending || isError) {
    return (
      <ScreenWithHeader
        {...{ isError, error }}
        title={protect.title}
        isLoading={isPending}
        retry={refetch}
      />
    );
  }
  return (
    <EmbeddedWebView
      title={protect.title}
      url={url}
      openLinksInModal={false}
      activateGoBackButton
      shouldSendAnalytics={false}
      testID="protect-screen"
    />
  );
}
