import { screen } from '@testing-library/react-native';
import { customerActions } from 'config/copy/customerActions';
import { CmsPageVariant } from 'content/page';
import { ScreenNames } from 'helpers/screens';
import { TargetContext, useTarget } from 'telemetry/personalisation/useTarget';
import { allowSite, playWebPage, site } from 'testing/playWebPage';
import { renderInApp } from 'testing/renderInApp';
import { CustomerActions } from './CustomerActions';
import { CustomerActionsWebViewModal } from './CustomerActionsWebViewModal';

const { CCA_FAIL, CCA_SUCCESS, ONBOARDING_COMPLETE } = customerActions.webviewEvents;
const home = (shouldRefreshUserData: boolean) => [
  { name: ScreenNames.HOME_SCREEN, params: { shouldRefreshUserData } },
];

test.each([
  [CCA_SUCCESS, home(true)],
  [CCA_FAIL, home(false)],
  [ONBOARDING_COMPLETE, home(false)],
  ['orvo.other', []],
])('returns to Home when the page reports the end of its journey: %s', async (tag, places) => {
  allowSite();
  const { unhandledActions } = renderInApp(
    <CustomerActionsWebViewModal route={{ params: { url: `${site}/sign` } }} />,
  );
  await (await playWebPage()).post({ tag });
  expect(unhandledActions).toMatchObject(places);
});

function Recontracting({ content }: { content: string }) {
  const action = { heading: 'Renew', ctaContent: { id: 'tripleplay-recontracting' } };
  return (
    <TargetContext
      value={{ ...useTarget(), getIndividualTargetData: (mbox) => ({ mbox, content }) }}
    >
      <CmsPageVariant cmsPageKey="zuviz3.homePage">
        <CustomerActions actions={[action]} />
      </CmsPageVariant>
    </TargetContext>
  );
}

test.each([
  ['tp_eoc', 'See my offer'],
  ['other', 'Renew'],
])('with the personalisation %s, the recontracting card shows "%s"', async (content, words) => {
  renderInApp(<Recontracting content={content} />);
  expect(await screen.findByRole('button', { name: new RegExp(words) })).toBeOnTheScreen();
});

// If two cards had the same key, one of them could stay on the page forever in browsers.
test('renders two identical visits with different keys', () => {
  const complain = jest.spyOn(console, 'error').mockImplementation();
  const visit = { id: 'IN_FLIGHT_VISITS_SCHEDULED', heading: 'Your engineer is booked' };
  renderInApp(<CustomerActions actions={[visit, visit]} />);
  expect(screen.getAllByText('Your engineer is booked')).toHaveLength(2);
  expect(complain).not.toHaveBeenCalled();
});
