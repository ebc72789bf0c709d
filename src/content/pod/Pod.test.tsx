import { act, fireEvent, screen } from '@testing-library/react-native';
import { PodButton, SectionButton } from 'content/buttons';
import { ProgressCard } from 'content/controls/ProgressCard';
import { CtaImage, PodImage, SectionImage } from 'content/media';
import { PodVideo } from 'content/media/PodVideo';
import { CmsPageVariant, PageVariantLite, PageVariantLiteContext } from 'content/page';
import { LoggerContext, noopLogger } from 'core/logger/useLogger';
import { shownAlerts } from 'platform/alert/memory';
import { type ReactNode, useContext, useEffect } from 'react';
import { Text } from 'react-native';
import { renderInApp } from 'testing/renderInApp';
import { link, page } from '../../../stand-in/content/editor';
import { createStandIn } from '../../../stand-in/createStandIn';
import { Pod, PodSection, PodText, SectionText, TickList } from '.';

const wifi = page('wifi', {
  pods: {
    '.pause': {
      heading: 'Pause {{device}}?',
      body: '{{section:*}}',
      media: { '.first': 'bedtime', '.second': 'family', '.film': 'broadbandFilm' },
      sections: {
        '.why': {
          heading: 'Teatime',
          body: 'Quiet for %%device%%',
          media: { '.icon': 'moonSpot' },
          buttons: { '.more': 'More' },
        },
        '.how': { heading: 'One press', body: 'Undo at any time' },
      },
      buttons: {
        '.confirm': { text: 'Pause {{device}}', active: 'Pausing', picture: 'pauseSpot' },
        '.details': ['Details', link.push('WEB_VIEW_MODAL', { title: 'device' })],
        '.site': ['Help', link.site('/help')],
      },
    },
    '.alert': { heading: 'Leave {{device}}?', buttons: { '.cancel': 'Stay', '.confirm': 'Leave' } },
    '.progress': {
      heading: 'Set up',
      sub_heading: '{{progress}} done',
      body: 'Next: pods',
      buttons: { cta: ['Go on', 'next'] },
    },
  },
});

type Options = Parameters<typeof renderInApp>[1] & { isDown?: boolean };

function renderContent(content: ReactNode, { isDown, ...options }: Options = {}) {
  const standIn = createStandIn();
  standIn.content.publish(wifi);
  if (isDown) standIn.faults.set('content', { status: 503 });
  const error = jest.fn();
  const app = renderInApp(
    <LoggerContext value={{ ...noopLogger, error }}>{content}</LoggerContext>,
    { standIn, ...options },
  );
  return { ...app, logged: () => error.mock.calls.flat() };
}

const onPage = (content: ReactNode) => (
  <CmsPageVariant cmsPageKey="wifi" fieldData={{ device: 'Tablet' }}>
    {content}
  </CmsPageVariant>
);
const inPod = (content: ReactNode) => onPage(<Pod podKey=".pause">{content}</Pod>);

test('resolves relative keys of pods and sections, and replaces placeholders with the page’s values', async () => {
  const { logged } = renderContent(
    inPod(
      <>
        <PodText component="heading" />
        <PodText component="body" />
        <PodSection sectionKey=".why">
          <SectionText component="body" />
          <SectionImage mediaKey=".icon" />
          <SectionButton ctaKey=".more" />
        </PodSection>
        <TickList filter={({ key }) => key.endsWith('.how')} />
      </>,
    ),
  );
  expect(screen.getByTestId('wifi.loading')).toBeOnTheScreen();

  expect(await screen.findByTestId('wifi.pause.heading.podText')).toHaveTextContent(
    'Pause Tablet?',
  );
  expect(screen.getByText('Quiet for Tablet\nUndo at any time')).toBeOnTheScreen();
  expect(screen.getByTestId('.why.sectionText')).toHaveTextContent('Quiet for Tablet');
  expect(screen.getByTestId('.why.icon.image')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'More' })).toBeOnTheScreen();
  expect(screen.getByText('One press')).toBeOnTheScreen();
  expect(screen.queryByText('Teatime')).toBeNull();
  expect(logged()).toEqual([]);
});

test.each<[string, () => ReactNode, string?]>([
  ['wifi.gone.error', () => <Pod podKey=".gone" />, 'CCv2 POD failed to load: wifi.gone'],
  [
    'wifi.pause.error',
    () => <PodSection sectionKey=".gone" />,
    'CCv2 Section failed to load: wifi.pause.gone',
  ],
  [
    'wifi.pause.error',
    () => <PodText component="disclaimer" />,
    'CCv2 PodText had no text for disclaimer: wifi.pause',
  ],
  ['wifi.pause.not-present', () => <PodText component="disclaimer" optional />, undefined],
  ['wifi.pause.gone.error', () => <PodButton ctaKey=".gone" />, undefined],
  ['confirm.error', () => <PodButton ctaKey="confirm" />, undefined],
  ['.error', () => <PodImage mediaIndex={9} />, undefined],
  [
    'wifi.pause.gone.not-loaded',
    () => <PodVideo mediaKey=".gone" optional />,
    'CCv2 PodVideo had no URL: wifi.pause.gone',
  ],
])(
  'renders "%s" in place of missing content, and still renders the rest',
  async (testID, missing, message) => {
    const { logged } = renderContent(
      inPod(
        <>
          {missing()}
          <PodText component="heading" />
        </>,
      ),
    );
    expect(await screen.findByText('Pause Tablet?')).toBeOnTheScreen();
    expect(screen.getByTestId(testID)).toBeOnTheScreen();
    expect(logged()).toEqual(message ? [message] : []);
  },
);

test('a page that fails to load renders no content and logs an error', async () => {
  const { logged } = renderContent(onPage(<Text>Inside</Text>), { isDown: true });
  await screen.findByTestId('wifi.error');
  expect(screen.queryByText('Inside')).toBeNull();
  expect(logged()).toEqual(['CCv2 PageVariant failed to load: wifi']);
});

test('finds images by position before key, and labels them with the caption from the content by default', async () => {
  renderContent(
    inPod(
      <>
        <PodImage mediaIndex={0} mediaKey=".second" />
        <PodImage mediaKey=".second" caption="Ours" />
        <CtaImage ctaKey=".confirm" />
        <PodVideo mediaKey=".film" />
      </>,
    ),
  );
  expect(await screen.findByTestId('wifi.pause.image.0')).toHaveAccessibleName(/moon/i);
  expect(screen.getByTestId('wifi.pause.second.image')).toHaveAccessibleName('Ours');
  expect(screen.getByTestId('wifi.pause.confirm.image')).toBeOnTheScreen();
  expect(screen.getByTestId('wifi.pause.film.video')).toBeOnTheScreen();
});

describe('a button', () => {
  const routes = [{ name: 'webViewModal.modal' }] as const;
  const press = async (name: string) =>
    fireEvent.press(await screen.findByRole('button', { name }));

  test('follows its link, with parameters from the page’s values', async () => {
    const { navigation } = renderContent(inPod(<PodButton ctaKey=".details" />), { routes });
    await press('Details');
    expect(navigation.getCurrentRoute()).toMatchObject({
      ...routes[0],
      params: { title: 'Tablet' },
    });
  });

  test('passes an app link to its handler in `wiring`, and logs an error for a web URL', async () => {
    const handler = jest.fn();
    const { navigation, logged } = renderContent(
      onPage(
        <Pod podKey=".pause" wiring={{ 'wifi.pause.details': handler, 'wifi.pause.site': handler }}>
          <PodButton ctaKey=".details" />
          <PodButton ctaKey=".site" />
        </Pod>,
      ),
      { routes },
    );
    await press('Help');
    expect(logged()).toEqual(['CCv2 PodButton had no onPress: wifi.pause.site']);
    await press('Details');
    expect(handler).toHaveBeenCalledTimes(1);
    expect(navigation.getCurrentRoute()).not.toMatchObject(routes[0]);

    act(() => handler.mock.calls[0][1].onPressNavigate());
    expect(navigation.getCurrentRoute()).toMatchObject(routes[0]);
  });

  test('passes its URL to `onPress`, and can use its text as the analytics element', async () => {
    const [onPress, trackPress] = [jest.fn(), jest.fn()];
    renderContent(
      onPage(
        <Pod podKey=".pause" analyticsName="pause">
          <PodButton
            ctaKey=".site"
            component="utilityTile"
            onPress={onPress}
            useTextAsAnalyticsElement
          />
        </Pod>,
      ),
      { spies: { trackPress } },
    );
    fireEvent.press(await screen.findByText('Help'));
    expect(onPress).toHaveBeenCalledWith('https://www.orvo.example/help');
    expect(trackPress.mock.calls[0].slice(0, 2)).toEqual(['pause', 'help']);
  });

  test('shows the text for the loading state while it is active', async () => {
    renderContent(inPod(<PodButton ctaKey=".confirm" component="spinner" isActive />));
    expect(
      await screen.findByTestId('wifi.pause.confirm', { includeHiddenElements: true }),
    ).toHaveTextContent('Pausing');
  });
});

test('an alert shows the texts of its pod, and is skipped without a pod key', async () => {
  const [leave, trackPress] = [jest.fn(), jest.fn()];
  renderContent(
    onPage(
      <Pod podKey=".pause" fieldData={{ device: 'Console' }}>
        {({ getAlert }) =>
          ['', 'wifi.alert'].map((key) => (
            <Text key={key} onPress={() => getAlert(key, leave, 'dialogue')}>{`Ask ${key}`}</Text>
          ))
        }
      </Pod>,
    ),
    { spies: { trackPress } },
  );
  fireEvent.press(await screen.findByText('Ask wifi.alert'));
  expect(shownAlerts).toMatchObject([
    { title: 'Leave Console?', buttons: [{ text: 'Stay' }, { text: 'Leave' }] },
  ]);
  expect(leave).not.toHaveBeenCalled();

  shownAlerts[0]?.buttons?.[1]?.onPress?.();
  fireEvent.press(screen.getByText('Ask'));
  expect(leave).toHaveBeenCalledTimes(2);
  expect(trackPress.mock.calls).toEqual([['dialogue', 'continue']]);
});

test('the progress card shows the texts of its pod', async () => {
  const onPress = jest.fn();
  renderContent(
    onPage(
      <ProgressCard
        podKey=".progress"
        progress={{ current: 2, maximum: 4 }}
        onPress={onPress}
        onClose={jest.fn()}
      />,
    ),
  );
  expect(await screen.findByText('2/4 done')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Go on'));
  expect(onPress).toHaveBeenCalledWith('next');
});

function Reader() {
  const { pageVariant, helpers, isError } = useContext(PageVariantLiteContext);
  useEffect(() => {
    if (pageVariant) helpers.getPodByKey('wifi.first') ?? helpers.getPodByKey('wifi.last', true);
  }, [pageVariant, helpers]);
  return <Text>{isError ? 'Failed' : helpers.getPodByKey('wifi.progress')?.heading}</Text>;
}

test.each([
  [false, 'Set up', 'page-variant-lite.get-pod-by-key', 'wifi.last'],
  [true, 'Failed', 'page-variant-lite', 'wifi'],
])(
  '`PageVariantLite` reports one error (service unavailable: %s)',
  async (isDown, shown, place, cmsKey) => {
    const emitEvent = jest.fn();
    renderContent(
      <PageVariantLite cmsPageKey="wifi">
        <Reader />
      </PageVariantLite>,
      { isDown, spies: { emitEvent } },
    );

    await screen.findByText(shown);
    expect(emitEvent.mock.calls.filter(([action]) => action === 'app.cms.error')).toEqual([
      ['app.cms.error', place, { cmsKey, cmsStack: 'ccv2' }],
    ]);
  },
);
