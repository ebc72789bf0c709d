import { act, fireEvent, screen } from '@testing-library/react-native';
import { addCompletedTaskToTaskList, TaskListId } from 'core/store/uiSlice';
import { ScreenNames } from 'helpers/screens';
import { renderInApp } from 'testing/renderInApp';
import { link, page } from '../../../stand-in/content/editor';
import { createStandIn } from '../../../stand-in/createStandIn';
import { CmsSimpleContentModalNavigator } from './CmsSimpleContentModalNavigator';

const { CMS_SIMPLE_CONTENT_NAVIGATOR, WEB_VIEW_MODAL } = ScreenNames;
const taskListId = TaskListId.TRIPLE_PLAY_ONBOARDING;

const lessons = page('zuviz3.lessons', {
  pods: {
    '.firstSteps': {
      heading: 'First steps',
      sections: ['A list of one'],
      buttons: { '.help': ['Get help', link.site('/help')] },
    },
    '.tasks': {
      heading: 'Tasks',
      sections: { read: 'Read', write: 'Write' },
      buttons: { '.later': 'Later', '.finish': 'Finish' },
    },
    '.success': { heading: 'Well done', buttons: { '.home': 'Take me home' } },
    '.contents': {
      heading: 'Contents',
      buttons: {
        '.next': [
          'Next',
          link.to('CMS_SIMPLE_CONTENT_NAVIGATOR', 'CMS_SIMPLE_CONTENT_MODAL', {
            pageVariant: 'zuviz3.lessons',
            pod: '.firstSteps',
          }),
        ],
      },
    },
  },
});

function open(modal: string, params: object) {
  const standIn = createStandIn();
  standIn.content.publish(lessons);
  const trackScreen = jest.fn();
  const app = renderInApp(null, {
    standIn,
    spies: { trackScreen },
    routes: [
      { name: CMS_SIMPLE_CONTENT_NAVIGATOR, component: CmsSimpleContentModalNavigator },
      { name: WEB_VIEW_MODAL },
    ],
    opens: {
      name: CMS_SIMPLE_CONTENT_NAVIGATOR,
      params: { screen: modal, params: { pageVariant: 'zuviz3.lessons', ...params } },
    },
  });
  const tick = (taskId: string) =>
    act(() => app.store.dispatch(addCompletedTaskToTaskList({ taskListId, taskId })));
  return { ...app, trackScreen, tick };
}

afterEach(() => jest.useRealTimers());

test.each([
  ['YES', [WEB_VIEW_MODAL]],
  ['1', [CMS_SIMPLE_CONTENT_NAVIGATOR, WEB_VIEW_MODAL]],
])('after a link with closeParent=%s, %j is open', async (closeParent, left) => {
  const { navigation, trackScreen } = open(ScreenNames.CMS_SIMPLE_CONTENT_MODAL, {
    pod: '.firstSteps',
    closeParent,
  });
  const button = await screen.findByTestId('primary-cta');
  expect(screen.queryByText('A list of one')).toBeNull();
  expect(trackScreen).toHaveBeenCalledWith('zuviz3-lessons-first-steps');

  jest.useFakeTimers();
  fireEvent.press(button);
  const [, ...above] = navigation.getRootState()?.routes ?? [];
  expect(above.map(({ name }) => name)).toEqual(left);
});

test('a link to another pod opens it at the top, and reports it', async () => {
  const { trackScreen } = open(ScreenNames.CMS_SIMPLE_CONTENT_MODAL, { pod: '.contents' });
  const next = await screen.findByText('Next');
  const findScrollView = () => screen.getByTestId('zuviz3.lessons.modal-scroll-view');
  const scrolled = findScrollView();

  jest.useFakeTimers();
  fireEvent.press(next);
  expect(screen.getByText('First steps')).toBeOnTheScreen();
  expect(findScrollView()).not.toBe(scrolled);
  expect(trackScreen.mock.calls).toEqual([
    ['zuviz3-lessons-contents'],
    ['zuviz3-lessons-first-steps'],
  ]);
});

test('a completed task that editors have removed does not complete the checklist', async () => {
  const { tick, store, trackScreen } = open(ScreenNames.CMS_SIMPLE_CONTENT_TASKLIST_MODAL, {
    pod: '.tasks',
    taskListId: 'TRIPLE_PLAY_ONBOARDING',
  });
  tick('read');
  tick('gone');

  expect(await screen.findByText('Later')).toBeOnTheScreen();
  expect(store.getState().ui.taskLists[0]?.tasks).toMatchObject([{ id: 'read' }]);
  expect(screen.getAllByTestId('chevron-right')).toHaveLength(1);
  expect(trackScreen).toHaveBeenCalledWith('tallis-activation-checklist');

  tick('write');
  expect(screen.getByText('Finish')).toBeOnTheScreen();
});

test('no task can be completed on a checklist that the app does not know', async () => {
  const { tick } = open(ScreenNames.CMS_SIMPLE_CONTENT_TASKLIST_MODAL, {
    pod: '.tasks',
    taskListId: 'constructor',
  });
  tick('read');
  expect(await screen.findAllByTestId('task-incomplete-icon')).toHaveLength(2);
});

test('without a checklist below it, the success screen opens Home and refreshes it', async () => {
  const { unhandledActions } = open(ScreenNames.CMS_SIMPLE_CONTENT_SUCCESS_MODAL, {
    pod: '.success',
  });
  fireEvent.press(await screen.findByText('Take me home'));
  expect(unhandledActions).toMatchObject([
    {
      name: ScreenNames.TAB_NAVIGATOR,
      params: {
        screen: ScreenNames.HOME_NAVIGATOR,
        params: { screen: ScreenNames.HOME_SCREEN, params: { shouldRefreshUserData: true } },
      },
    },
  ]);
});
