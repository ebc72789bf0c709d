import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { shownAlerts } from 'platform/alert/memory';
import { TargetContext, useTarget } from 'telemetry/personalisation/useTarget';
import { renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../stand-in/createStandIn';
import { smartTvSet } from '../../../stand-in/personas/products';
import type { ContentHeader } from './contentHeader';
import { Hero } from './Hero';
import { useHeroData } from './useHeroData';

type Open = NonNullable<ContentHeader['content_header_button_action']>[number]['action'];

const page = 'https://www.orvo.example/offer';
const url = `${page}?irct=spring`;
const article = { article: [{ orvo_article_id: 'tips' }] };

const renderHero = (open: NonNullable<Open>['open'], isPreactiveLumira = false) =>
  renderInApp(
    <Hero
      screen="tv"
      heroCustomerId="key"
      heroData={[{ content_header_button_action: [{ action: { open } }] }]}
      isPreactiveLumira={isPreactiveLumira}
      showGradientSeparator
    />,
  );

const overrides = [{ 'my-orvo-app-v2-dev': { url: `${page}-dev?irct=x` } }];

test.each([
  [
    'a link, which has the highest priority',
    { url_internal: { link: [{ default_url: url }] }, url_external: { url }, article },
    { params: { url: `${page}?irct=tv-spring`, testID: 'tv-hero-key' } },
  ],
  ['a plain URL, unchanged', { url_internal: { url } }, { params: { url } }],
  [
    'the link for the current environment, unchanged',
    { url_internal: { link: [{ default_url: url, overrides }] } },
    { params: { url: `${page}-dev?irct=x` } },
  ],
  [
    'an article, as a modal',
    { article },
    { params: { screen: 'dynamicArticle.screen', params: { id: 'tips', modal: true } } },
  ],
])('the button opens %s', (_, action, destination) => {
  const { unhandledActions } = renderHero([action]);
  fireEvent.press(screen.getByText('Find out more'));
  expect(unhandledActions).toMatchObject([destination]);
  expect(screen.queryByTestId('hero-separator')).toBeNull();
});

test('an external page has priority over an article, and asks for confirmation', () => {
  const { unhandledActions } = renderHero([
    { url_external: { url, exit_dialog: { title: 'Leave?' } }, article },
  ]);
  fireEvent.press(screen.getByText('Find out more'));
  expect(shownAlerts).toMatchObject([{ title: 'Leave?' }]);
  expect(unhandledActions).toEqual([]);
});

test('without a link, shows the stripe instead of a button, even for a Lumira set that is not active yet', () => {
  renderHero([{ url_internal: { url: '' } }], true);
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByTestId('hero-separator')).toBeOnTheScreen();
});

function HubHero({ consent }: { consent: boolean }) {
  const { data } = useHeroData({ location: 'tvScreen', adobeTargetConsent: consent });
  return <Hero screen="tv" heroData={data.data} isLoading={data.isLoading} />;
}

function Personalised({ consent }: { consent: boolean }) {
  const getIndividualTargetData = (mbox: string) => ({ mbox, content: 'cinema_season' });
  return (
    <TargetContext value={{ ...useTarget(), getIndividualTargetData }}>
      <HubHero consent={consent} />
    </TargetContext>
  );
}

test.each([
  ['amara', false, 'tv_default', 'stadium-image'],
  ['amara', true, 'cinema_season', 'cinema-image'],
  ['niamh', false, 'tv_default_roi', 'smartTv-image'],
  ['euan', true, 'zelt_preactive', 'smartTvGreenFilm-video'],
])('for %s with consent %s, shows the hero %s', async (as, consent, _, media) => {
  renderInApp(<Personalised consent={consent} />, { as });
  expect(await screen.findByTestId(media)).toBeOnTheScreen();
  expect(screen.queryByTestId('smartTvWhite-image')).toBeNull();
});

test('shows the TV set that is on its way, and not one in another colour that the customer has returned', async () => {
  const standIn = createStandIn();
  const returned = smartTvSet('ZEMBA_SMALL', 'Lumira 43″', {
    status: 'CEASED',
    device: { colour: { value: 'pink' } },
  });
  standIn.personas.find('euan')?.me.portfolio?.products?.unshift(returned);
  renderInApp(<HubHero consent={false} />, { as: 'euan', standIn });
  expect(await screen.findByTestId('smartTvGreenFilm-video')).toBeOnTheScreen();
});

test('keeps space free for a hero that is loading, but not while a failed one is retried', async () => {
  const standIn = createStandIn();
  standIn.faults.set('content', { when: 'content_header', status: 500 });
  const { queryClient } = renderInApp(<HubHero consent={false} />, { standIn });
  expect(screen.getByTestId('hero-loading')).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByTestId('hero-loading')).not.toBeOnTheScreen());

  standIn.faults.set('content', { when: 'content_header', delay: 500 });
  act(() => void queryClient.refetchQueries());
  await waitFor(() => expect(queryClient.isFetching()).toBe(1));
  expect(screen.queryByTestId('hero-loading')).not.toBeOnTheScreen();
  expect(await screen.findByTestId('stadium-image')).toBeOnTheScreen();
});
