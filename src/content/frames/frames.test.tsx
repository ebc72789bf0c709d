import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { errors } from 'config/copy/errors';
import { PodText } from 'content/pod';
import { getScreenHeight } from 'design/theme';
import { shownAlerts } from 'platform/alert/memory';
import { reportNetworkState } from 'platform/network/memory';
import type { ReactElement } from 'react';
import type { View } from 'react-native';
import { Text } from 'react-native';
import { refetchAll } from 'testing/refetchAll';
import { renderInApp } from 'testing/renderInApp';
import { page } from '../../../stand-in/content/editor';
import { createStandIn } from '../../../stand-in/createStandIn';
import type { Fault } from '../../../stand-in/faults';
import { CmsModal, CmsScreenWithHeader, CmsScreenWithHero } from '.';

const rename = page('rename', {
  title: 'Rename your pod',
  pods: {
    '.form': { heading: 'What shall we call it?' },
    '.alert': {
      heading: 'Leave?',
      body: 'The name is not saved.',
      buttons: { '.cancel': 'Stay', '.confirm': 'Leave' },
    },
  },
});

function renderFrame(
  frame: ReactElement,
  fault: Fault = {},
  { withdrawn = [], ...options }: Parameters<typeof renderInApp>[1] & { withdrawn?: string[] } = {},
) {
  const standIn = createStandIn();
  standIn.content.publish(rename);
  for (const key of withdrawn) standIn.content.withdraw(key);
  standIn.faults.set('content', fault);
  return renderInApp(frame, { standIn, ...options });
}

const connect = (isConnected: boolean) =>
  reportNetworkState({ type: 'wifi', isConnected, isInternetReachable: isConnected });

const form = {
  cmsKey: 'rename',
  pod: { podKey: '.form' },
  children: <PodText component="heading" />,
};
const question = 'What shall we call it?';

describe.each([
  ['CmsModal', CmsModal],
  ['CmsScreenWithHeader', CmsScreenWithHeader],
  ['CmsScreenWithHero', CmsScreenWithHero],
])('a page in %s', (_, Frame) => {
  test.each<[string, Fault]>([
    ['is unavailable', { status: 503, times: 1 }],
    ['returns invalid JSON', { body: '<h1>Back soon</h1>', times: 1 }],
  ])(
    'can be reloaded when the service %s, even if the screen reports no error',
    async (_, fault) => {
      const retry = jest.fn();
      renderFrame(<Frame {...form} isError={false} retry={retry} />, fault);

      fireEvent.press(await screen.findByText(errors.errorScreenButton));
      expect(await screen.findByText(question)).toBeOnTheScreen();
      expect(screen.getByText('Rename your pod')).toBeOnTheScreen();
      expect(retry).toHaveBeenCalledTimes(1);
    },
  );

  test.each<[string, Fault, string[]]>([
    ['503', { status: 503 }, []],
    ['not published', {}, ['rename']],
  ])('reports why it shows an error page: "%s"', async (reason, fault, withdrawn) => {
    const trackError = jest.fn();
    renderFrame(<Frame {...form} />, fault, { withdrawn, spies: { trackError } });
    await waitFor(() => expect(trackError).toHaveBeenCalledTimes(1));
    expect(trackError.mock.lastCall?.[2]).toContain(reason);
  });

  test.each([
    ['the page is', ['rename']],
    ['its pods are', ['rename.form', 'rename.alert']],
  ])('can be reloaded if %s not published, unless it is optional', async (_, withdrawn) => {
    const { standIn } = renderFrame(
      <>
        <Frame {...form} cmsKey="rename" />
        <Frame isPageOptional cmsKey="rename">
          <Text>Other content</Text>
        </Frame>
      </>,
      {},
      { withdrawn },
    );
    const button = await screen.findByText(errors.errorScreenButton);
    expect(await screen.findByText('Other content')).toBeOnTheScreen();

    standIn.content.clear();
    standIn.content.publish(rename);
    standIn.faults.set('content', { delay: 100 });
    fireEvent.press(button);
    expect(await screen.findByLabelText('Loading')).toBeOnTheScreen();
    expect(screen.getByText('Other content')).toBeOnTheScreen();
    expect(await screen.findByText(question)).toBeOnTheScreen();
  });

  test('stays open if editors withdraw its page', async () => {
    const { standIn, queryClient } = renderFrame(<Frame {...form} />);
    await screen.findByText(question);
    standIn.content.withdraw('rename');
    await refetchAll(queryClient);
    expect(screen.getByText(question)).toBeOnTheScreen();
  });

  test('keeps showing a loaded page when a refetch fails and while offline', async () => {
    const { standIn, queryClient } = renderFrame(<Frame {...form} />);
    await screen.findByText(question);

    standIn.faults.set('content', { status: 503 });
    await act(() => queryClient.refetchQueries());
    await act(() => new Promise((resolve) => setTimeout(resolve)));
    act(() => connect(false));
    expect(screen.getByText(question)).toBeOnTheScreen();
    act(() => connect(true));
  });
});

test.each([
  [{ cmsKey: { name: 'rename' } }, []],
  [{ cmsKey: { name: 'other', cmsKey: 'rename', analyticsKey: 'own' } }, ['own', 'own']],
  [{ cmsKey: { name: 'rename', analyticsKey: 'own' }, trackedScreen: 'given' }, ['given', 'given']],
])('with %j, reports each visit as %j', async (props, names) => {
  const trackScreen = jest.fn();
  const { navigation } = renderFrame(
    <CmsModal {...form} {...props} />,
    {},
    { spies: { trackScreen }, routes: [{ name: 'error.modal' }] },
  );
  await screen.findByText(question);
  act(() => navigation.navigate('error.modal'));
  act(() => navigation.goBack());
  await waitFor(() => expect(trackScreen.mock.calls.flat()).toEqual(names));
});

test('a modal with an alert pod asks for confirmation before it closes', async () => {
  const onConfirm = jest.fn();
  renderFrame(
    <CmsModal cmsKey="rename" alertPod={{ podKey: '.alert', onConfirm }}>
      {({ close }) => <Text onPress={() => close()}>Cancel</Text>}
    </CmsModal>,
  );
  fireEvent.press(await screen.findByText('Cancel'));
  expect(shownAlerts).toMatchObject([
    {
      title: 'Leave?',
      message: 'The name is not saved.',
      buttons: [{ text: 'Stay' }, { text: 'Leave' }],
    },
  ]);
  shownAlerts[0]?.buttons?.[1]?.onPress?.();
  expect(onConfirm).toHaveBeenCalled();
});

test('an alert whose pod editors have removed still asks, and can be answered', async () => {
  shownAlerts.length = 0;
  const { standIn, queryClient } = renderFrame(
    <CmsModal {...form} alertPod={{ podKey: '.alert' }} />,
  );
  await screen.findByText(question);
  standIn.content.withdraw('rename.alert');
  await refetchAll(queryClient);
  fireEvent.press(screen.getByTestId('close-modal-button'));
  expect(shownAlerts).toMatchObject([
    { title: 'Are you sure?', buttons: [{ text: 'Cancel' }, { text: 'OK' }] },
  ]);
});

test('the hero frame calls `onTargetComponentVisible` each time the component is scrolled into view', async () => {
  const onTargetComponentVisible = jest.fn();
  let scrolled = 0;
  const measureInWindow: View['measureInWindow'] = (tell) =>
    tell(0, getScreenHeight() + 200 - scrolled, 390, 200);
  const targetComponent = { current: { measureInWindow } };
  renderFrame(
    <CmsScreenWithHero
      {...form}
      lazyFunctionProps={{ targetComponent, onTargetComponentVisible }}
    />,
  );
  const scrollView = await screen.findByTestId('screen-with-header-scrollview');

  const calls = [];
  for (const y of [100, 300, 400, 3000, 900]) {
    scrolled = y;
    fireEvent.scroll(scrollView, { nativeEvent: { contentOffset: { y } } });
    calls.push(onTargetComponentVisible.mock.calls.length);
  }
  expect(calls).toEqual([0, 1, 1, 1, 2]);
});
