import { NavigationContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { setupStore } from 'core/store';
import { setAuth } from 'core/store/authSlice';
import { copiedTexts } from 'platform/clipboard/memory';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { Listener } from 'testing/Listener';
import { takeAnnouncements } from 'testing/takeAnnouncements';
import { ErrorLayout } from './ErrorLayout';

type Props = ComponentProps<typeof ErrorLayout>;

const trackHub = jest.fn();
const trackError = jest.fn();
const emitEvent = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  copiedTexts.length = 0;
});

const Page = ({ store, ...props }: Props & { store: ReturnType<typeof setupStore> }) => (
  <Provider store={store}>
    <Listener trackHub={trackHub} trackError={trackError} emitEvent={emitEvent}>
      <ErrorLayout {...props} />
    </Listener>
  </Provider>
);

function open(props: Props, trackingId?: string) {
  const store = setupStore();
  store.dispatch(setAuth({ tokens: { profile: { tracking_id: trackingId } } }));
  const { rerender } = render(<Page store={store} {...props} />);
  return (changed: Props) => rerender(<Page store={store} {...changed} />);
}

const holdIcon = () => fireEvent(screen.getByTestId('status-layout-icon'), 'longPress');

test('a long press on the icon reveals and copies the help ID, and another one hides the ID', () => {
  const update = open({ bodyText: 'Try later' }, 'T-4711');

  holdIcon();
  expect(screen.getByText('T-4711')).toBeVisible();
  expect(screen.queryByText('Try later')).toBeNull();
  expect(copiedTexts).toEqual(['T-4711']);

  update({ bodyText: 'Try tomorrow' });
  holdIcon();
  expect(screen.queryByText('T-4711')).toBeNull();
  expect(screen.getByText('Try tomorrow')).toBeVisible();
  expect(copiedTexts).toHaveLength(1);
});

test('a long press on the icon does nothing if the customer is not signed in', () => {
  open({ bodyText: 'Try later' });
  holdIcon();
  expect(screen.getByText('Try later')).toBeVisible();
  expect(copiedTexts).toEqual([]);
});

test('shows the button to try again only if there is an action for it', () => {
  const restart = jest.fn();
  const update = open({ hideLogout: true });
  expect(screen.queryByText('Try again')).toBeNull();

  update({ hideLogout: true, onPress: restart });
  fireEvent.press(screen.getByText('Try again'));
  expect(restart).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Log out')).toBeNull();
});

test('reports a crash once, with the first lines of its stack and without its secrets', () => {
  const error = new TypeError('No rows at https://a.example/x?token=secret');
  error.stack = `${error}\n at Rows\n at List\n at Screen\n at App`;
  const description = {
    errorMessage: 'No rows at https://a.example/x',
    errorName: 'TypeError',
    errorStack: 'TypeError: No rows at https://a.example/x\n at Rows\n at List',
  };

  open({ error, errorFromBoundary: true }, 'T-4711');
  holdIcon();

  expect(trackHub.mock.calls).toEqual([['error', 'error-layout', undefined, description]]);
  expect(trackError.mock.calls).toEqual([['error', 'error-layout', description.errorMessage]]);
  const crashes = emitEvent.mock.calls.filter(([action]) => action === 'app.error');
  expect(crashes).toEqual([['app.error', 'errorBoundary.screen', description]]);
});

test.each([
  ['announces an error', true, ['No signal']],
  ['does not announce the error of a tab that the customer has left', false, []],
])('%s', (_, isFocused, expected) => {
  const navigation = { isFocused: () => isFocused } as ComponentProps<
    typeof NavigationContext
  >['value'];
  render(
    <NavigationContext value={navigation}>
      <Page store={setupStore()} title="No signal" />
    </NavigationContext>,
  );
  expect(takeAnnouncements()).toEqual(expected);
});
