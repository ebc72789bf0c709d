import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addViewedStorySegment } from 'core/store/uiSlice';
import { type Route, RouteStack } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { changeAppState } from 'platform/appState/memory';
import { remoteValues } from 'platform/remoteConfig/memory';
import type { ComponentProps } from 'react';
import { AccessibilityInfo } from 'react-native';
import { Personalised } from 'testing/Personalised';
import { renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../../stand-in/createStandIn';
import { StoryRoute } from './player/StoryRoute';
import { StoriesProvider } from './StoriesProvider';
import { StoryThumbnailCarousel } from './thumbnails/StoryThumbnailCarousel';
import { StoryLocations, useStories } from './useStories';

const Home = () => (
  <StoryThumbnailCarousel stories={useStories(StoryLocations.Home).content.data} />
);

const OtherScreen = () => null;

const routes: Route[] = [
  { name: ScreenNames.HOME_SCREEN, component: Home },
  { name: ScreenNames.STORY_SCREEN, component: StoryRoute },
  { name: ScreenNames.WEB_VIEW_MODAL, component: OtherScreen },
];

// The stories that personalisation has chosen. They are in a different order than in the content,
// and one of them does not exist in the content.
const chosen = {
  homeScreenStory1: 'wildlife',
  homeScreenStory2: 'unwritten',
  homeScreenStory10: 'new-on-tv',
};

const trackScreen = jest.fn();
const trackPress = jest.fn();

const showHome = (
  answers: ComponentProps<typeof Personalised>['answers'] = chosen,
  standIn = createStandIn(),
) =>
  renderInApp(
    <Personalised answers={answers}>
      <StoriesProvider>
        <RouteStack routes={routes} screenOptions={{ animation: 'none' }} />
      </StoriesProvider>
    </Personalised>,
    { standIn, spies: { trackScreen, trackPress } },
  );

const wait = (time: number) => act(() => new Promise((resolve) => setTimeout(resolve, time)));
const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));
const getVideo = () => screen.getByTestId('video-player', { includeHiddenElements: true });
const isPlaying = () => getVideo().props.isResumed;
const fireVideoEvent = (event: string, details?: object) =>
  act(async () => fireEvent(getVideo(), event, details));
// With a duration of 0, the video plays normally, but its bar does not move during a test.
const load = () => fireVideoEvent('load', { duration: 0 });
const listThumbnails = () =>
  screen.queryAllByLabelText(/SEEN\.$/).map(({ props }) => props.accessibilityLabel);

/** Waits for the text to appear, and for the end of the opening transition. */
async function waitForSegment(words: RegExp) {
  await screen.findByText(words);
  await wait(100);
}

async function openFirstStory() {
  const app = showHome();
  fireEvent.press(await screen.findByText('New on TV'));
  await waitForSegment(/The Last Keeper/);
  return app;
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(false);
  remoteValues.feature_flag_show_stories_homescreen = true;
});

describe('the carousel', () => {
  test('shows the chosen stories in the order of the content', async () => {
    const standIn = createStandIn();
    const respond = jest.spyOn(standIn, 'respond');
    showHome(chosen, standIn);

    fireEvent.press(await screen.findByHintText('Item 2 of 2.'));
    expect(trackPress).toHaveBeenCalledWith('story:p2', 'wildlife', {}, undefined);
    await waitForSegment(/Reef Diaries/);
    expect(respond.mock.calls[0]?.[0].url).toMatch(
      /story_group\?query%5Bkey%5D=story-groups&include=stories&include=stories.channel&env=[\w-]+&locale=en-gb$/,
    );
  });

  test('sends no request while stories are switched off', async () => {
    remoteValues.feature_flag_show_stories_homescreen = false;
    const { asked } = showHome();
    await wait(20);
    expect([asked, listThumbnails()]).toEqual([[], []]);
  });

  test.each([
    ['removes viewed segments of stories that are no longer chosen', chosen, ['far-orbit']],
    [
      'keeps all viewed segments without a response from personalisation',
      {},
      ['far-orbit', 'derby'],
    ],
    [
      'keeps all viewed segments if personalisation has no content, as on a weak connection',
      { homeScreenStory1: undefined },
      ['far-orbit', 'derby'],
    ],
  ])('%s', async (_, answers, kept) => {
    const { store, queryClient } = showHome(answers);
    for (const segmentId of ['far-orbit', 'derby']) {
      store.dispatch(addViewedStorySegment({ hubName: 'home', storyId: 'any', segmentId }));
    }
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    await wait(20);
    expect(store.getState().ui.storiesSegments.map(({ segmentId }) => segmentId)).toEqual(kept);
  });
});

describe('the player', () => {
  test('plays up to the last story, and reorders the list only when it closes', async () => {
    await openFirstStory();
    await load();
    await fireVideoEvent('end');
    await load();
    await fireVideoEvent('end');
    await waitForSegment(/Reef Diaries/);
    await press('Next story');

    await waitFor(() =>
      expect(listThumbnails()).toEqual(['Wildlife story. UNSEEN.', 'New on TV story. SEEN.']),
    );
    expect(trackScreen.mock.calls.flat()).toEqual([
      'story-p1-q1-new-on-tv-last-keeper',
      'story-p1-q2-new-on-tv-far-orbit',
      'story-p2-q1-wildlife-reef-diaries',
    ]);
  });

  test('goes back to the previous story, still paused, and closes before the first one', async () => {
    showHome();
    fireEvent.press(await screen.findByText('Wildlife'));
    await waitForSegment(/Reef Diaries/);
    await press('Pause');
    await press('Previous story');
    await waitForSegment(/The Last Keeper/);
    await load();
    expect(isPlaying()).toBe(false);
    await press('Play');
    expect(isPlaying()).toBe(true);

    await press('Previous story');
    await waitFor(() =>
      expect(listThumbnails()).toEqual(['New on TV story. UNSEEN.', 'Wildlife story. UNSEEN.']),
    );
  });

  const buffer = (isBuffering: boolean) => fireVideoEvent('buffer', { isBuffering });
  const openAnotherApp = async (isAway: boolean) => act(() => changeAppState(!isAway));

  test.each([
    ['continues after buffering', buffer, false],
    ['stays paused after buffering if the customer has paused it', buffer, true],
    ['continues after a visit to another app', openAnotherApp, false],
    ['stays paused after a visit to another app', openAnotherApp, true],
  ])('%s', async (_, interrupt, hasPaused) => {
    await openFirstStory();
    await load();
    if (hasPaused) await press('Pause');
    await interrupt(true);
    expect(isPlaying()).toBe(false);
    await interrupt(false);
    expect(isPlaying()).toBe(!hasPaused);
  });

  test('with a screen reader, each segment starts only when "Play" is pressed', async () => {
    jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
    await openFirstStory();
    await load();
    expect(isPlaying()).toBe(false);
    await press('Play');
    await fireVideoEvent('end');
    await load();
    expect(isPlaying()).toBe(false);
    expect(screen.getByLabelText('Orvo One story. Item 2 of 2.')).toBeOnTheScreen();
  });

  test('does not mark a video that fails as viewed, and can go on to the next', async () => {
    const { store } = await openFirstStory();
    await fireVideoEvent('loadStart');
    await fireVideoEvent('error');
    expect(screen.queryByTestId('loading-spinner')).toBeNull();
    expect(store.getState().ui.storiesSegments).toEqual([]);
    await press('Next story');
    expect(screen.getByText(/Far Orbit/)).toBeOnTheScreen();
  });

  test('shows the video again after another screen has covered it', async () => {
    const { navigation } = await openFirstStory();
    await load();
    act(() => navigation.navigate(ScreenNames.WEB_VIEW_MODAL));
    await wait(550);
    expect(screen.queryByTestId('video-player', { includeHiddenElements: true })).toBeNull();

    act(navigation.goBack);
    await wait(100);
    await load();
    await press('Play');
    expect(isPlaying()).toBe(true);
  });

  test('plays the second story if both were pressed before the first one appeared', async () => {
    const { navigation } = await openFirstStory();
    act(() => navigation.navigate(ScreenNames.STORY_SCREEN, { index: 1 }));
    await waitForSegment(/Reef Diaries/);
  });

  test('closes if the story does not exist', async () => {
    const { navigation } = showHome();
    await screen.findByText('Wildlife');
    act(() => navigation.navigate(ScreenNames.STORY_SCREEN, { index: 7 }));
    await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(ScreenNames.HOME_SCREEN));
  });
});
