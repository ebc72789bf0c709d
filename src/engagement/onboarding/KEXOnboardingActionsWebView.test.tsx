import { customerActions } from 'config/copy/customerActions';
import { allowSite, playWebPage, site } from 'testing/playWebPage';
import { renderInApp } from 'testing/renderInApp';
import { KEXOnboardingActionsWebView } from './KEXOnboardingActionsWebView';

const { CCA_FAIL, ONBOARDING_COMPLETE } = customerActions.webviewEvents;
const highlights = ['CustomerGuidanceAndActions'];

test.each([
  [ONBOARDING_COMPLETE, true],
  [CCA_FAIL, true],
  ['something.else', false],
])('after "%s", the data on Home is stale: %s', async (tag, isOutOfDate) => {
  allowSite();
  const { queryClient } = renderInApp(
    <KEXOnboardingActionsWebView
      onboardingUrls={{ dev: `${site}/welcome` }}
      includeGeoCookie
      refetchUserProfile={async () => {}}
    />,
  );
  queryClient.setQueryData(highlights, {});

  await (await playWebPage()).post({ tag });
  expect(queryClient.getQueryState(highlights)?.isInvalidated).toBe(isOutOfDate);
});
