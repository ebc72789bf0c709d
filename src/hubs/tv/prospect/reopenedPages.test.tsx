import { CommonActions } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { refetchAll } from 'testing/refetchAll';
import { renderInApp } from 'testing/renderInApp';
import { page } from '../../../../stand-in/content/editor';
import { TVContentPack } from './packs/TVContentPack';
import { TVProspectHeroContent } from './shows/TVProspectHeroContent';
import { TVTrendingNowContent } from './shows/TVTrendingNowContent';

const name = ScreenNames.TV_PROSPECT_CONTENT_PACK;

test.each([
  {
    component: TVContentPack,
    first: { initialContentPackIndex: '0', initialContentPackHeading: 'Orvo Cinema' },
    next: { initialContentPackIndex: '2', initialContentPackHeading: 'Orvo Kids' },
    firstText: /^A new premiere every Friday/,
    nextText: /^Their favourite characters/,
    trackedScreen: 'additional-tv-packs-orvo-kids',
  },
  {
    component: TVProspectHeroContent,
    first: { heroHalf: 'left', contentTitle: 'The Last Keeper' },
    next: { heroHalf: 'right', contentTitle: 'Far Orbit' },
    firstText: 'The Last Keeper',
    nextText: 'Far Orbit',
    trackedScreen: 'hero-content - Far Orbit',
  },
  {
    component: TVTrendingNowContent,
    first: { itemIndex: '0', heading: 'Night Shift' },
    next: { itemIndex: '1', heading: 'Reef Diaries' },
    firstText: 'Night Shift',
    nextText: 'Reef Diaries',
    trackedScreen: 'now-trending-Reef Diaries',
  },
])('a link shows and reports "$trackedScreen", even if the page is already open', async (page) => {
  const { component, first, next, firstText, nextText, trackedScreen } = page;
  const trackScreen = jest.fn();
  const { navigation } = renderInApp(null, {
    as: 'jamie',
    routes: [{ name, component }],
    opens: { name, params: first },
    spies: { trackScreen },
  });
  await screen.findByText(firstText);
  await act(async () => navigation.dispatch(CommonActions.navigate(name, next)));
  expect(await screen.findByText(nextText)).toBeOnTheScreen();
  expect(trackScreen.mock.lastCall).toEqual([trackedScreen]);
});

test.each([
  ['a show that was pressed stays open', 'Reef Diaries'],
  ['a link opens the show that now has its place', 'Night Shift'],
])('when a newer list of shows arrives, %s', async (_, heading) => {
  const show = ScreenNames.TV_PROSPECT_TRENDING_NOW_CONTENT_SCREEN;
  const { standIn, queryClient } = renderInApp(null, {
    routes: [{ name: show, component: TVTrendingNowContent }],
    opens: { name: show, params: { itemIndex: 1, heading } },
  });
  await screen.findByText('Reef Diaries');
  const children = [{ sub_heading: 'New tonight' }, { sub_heading: 'Night Shift' }];
  standIn.content.publish(
    page('discovery.homepage', { pods: { '.orvo-entertainment': { children } } }),
  );
  await refetchAll(queryClient);
  expect(screen.getByText(heading)).toBeOnTheScreen();
});
