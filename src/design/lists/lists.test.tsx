import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DataLayerContext, noopDataLayer } from 'core/dataLayer/useDataLayer';
import { useQuery } from 'core/gateway/cache/useQuery';
import { Text } from 'design/text';
import { pause } from 'helpers/pause';
import {
  type ComponentProps,
  createContext,
  type PropsWithChildren,
  type ReactElement,
  use,
  useEffect,
} from 'react';
import { Platform, StyleSheet } from 'react-native';
import { Listener } from 'testing/Listener';
import { renderInSection } from 'testing/renderInSection';
import { BasicCarousel, ShowAll, SimpleList } from '.';
import { Rows } from './Rows';

const Bill = ({ total }: { total: number }) => <Text>{total.toFixed(2)}</Text>;

const fetchBill = jest.fn(async () => ({ total: 12.5 }));

function FetchedBill({ enabled = true }) {
  const { data } = useQuery({ queryKey: ['Bill'], queryFn: fetchBill, retry: false, enabled });
  return data && <Bill {...data} />;
}

const PageContext = createContext<{ title?: string }>({});
const Title = () => <Text>{use(PageContext).title?.trim()}</Text>;

function Page({ rows }: ComponentProps<typeof Rows>) {
  const queryFn = () => pause(1).then(() => ({ title: 'Offers' }));
  const { data } = useQuery({ queryKey: ['Page'], queryFn });
  return (
    <PageContext value={data ?? JSON.parse('{ "title": 1 }')}>
      <Rows rows={rows} />
    </PageContext>
  );
}

type ClockProps = { phase: 'render' | 'effect'; fetchTime(): Promise<number> };

function Clock({ phase, fetchTime }: ClockProps) {
  const { data } = useQuery({ queryKey: [phase], queryFn: fetchTime, staleTime: 0 });
  const fail = () => {
    if (data) throw new TypeError('The time is not a string');
  };
  if (phase === 'render') fail();
  useEffect(() => {
    if (phase === 'effect') fail();
  });
  return null;
}

test('a row and its checkbox select the same item', () => {
  const onSelect = jest.fn();
  const { reported } = renderInSection(
    <SimpleList
      data={[{ title: 'Printer' }]}
      onSelect={onSelect}
      selectable
      analyticsElement="device"
    />,
  );

  fireEvent.press(screen.getByTestId('list-item-na'));
  expect(screen.getByRole('checkbox', { name: 'Printer' })).toBeChecked();
  fireEvent.press(screen.getByTestId('list-item-na-checkbox'));

  expect(screen.getByRole('checkbox')).not.toBeChecked();
  expect(onSelect.mock.calls).toEqual([
    [true, 'na'],
    [false, 'na'],
  ]);
  expect(reported).toEqual(['device', 'device-unselected']);
});

test('reports the id of a row only if the rows are not personal', () => {
  const emitEvent = jest.fn();
  const data = [{ title: 'Printer', itemId: '02:85:0B' }];
  for (const isListItemPII of [false, true]) {
    render(
      <Listener emitEvent={emitEvent}>
        <SimpleList data={data} isListItemPII={isListItemPII} />
      </Listener>,
    );
    fireEvent.press(screen.getByTestId('list-item-02:85:0B'));
  }
  expect(emitEvent.mock.calls.map(([, , { testID }]) => testID)).toEqual([
    'list-item-02:85:0B',
    undefined,
  ]);
});

test('a long press passes on the subtitle, or the title if there is no subtitle', () => {
  const onLongPress = jest.fn();
  const data = [
    { title: 'Version', subtitle: '10.0.0', itemId: 'version' },
    { title: 'Token', subtitle: '', itemId: 'token' },
  ];
  render(<SimpleList data={data} onLongPress={onLongPress} />);

  for (const row of screen.getAllByRole('button')) fireEvent(row, 'longPress');

  expect(onLongPress.mock.calls).toEqual([['10.0.0'], ['Token']]);
});

test('shows the hidden children after the chevron has turned', () => {
  jest.useFakeTimers();
  const onChange = jest.fn();
  render(
    <ShowAll onChange={onChange} testID="all">
      <Text>One</Text>
      <Text>Two</Text>
      <Text>Three</Text>
    </ShowAll>,
  );

  fireEvent.press(screen.getByRole('button', { name: 'Show all' }));
  expect(onChange).toHaveBeenCalledWith(true);
  expect(screen.queryByText('Three')).toBeNull();

  act(() => jest.advanceTimersByTime(150));
  expect(screen.getByText('Three')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Show less' })).toBeExpanded();
});

test.each([
  [300, 260, 1],
  [0, undefined, 0],
])('a carousel with a tile width of %i snaps every %p points', (tileWidth, interval, reports) => {
  const onScroll = jest.fn();
  render(
    <BasicCarousel
      items={[{ title: 'Offer' }]}
      renderItem={({ item }) => <Text>{item.accessibilityHint}</Text>}
      tileWidth={tileWidth}
      peekWidth={40}
      onScroll={onScroll}
    />,
  );
  const list = screen.getByTestId('carousel-flatlist');
  const size = { width: 300, height: 100 };
  fireEvent.scroll(list, {
    nativeEvent: { contentOffset: { x: 10, y: 0 }, contentSize: size, layoutMeasurement: size },
  });

  expect(screen.getByText('Item 1 of 1.')).toBeOnTheScreen();
  expect(list.props.snapToInterval).toBe(interval);
  expect(onScroll).toHaveBeenCalledTimes(reports);
});

test('changes its width on Android when items disappear, which corrects the scroll position', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const offers = (...titles: string[]) => (
    <BasicCarousel
      items={titles.map((title) => ({ title }))}
      renderItem={({ item }) => <Text>{item.title}</Text>}
    />
  );
  const list = () => screen.getByTestId('carousel-flatlist');
  const getMargin = () => StyleSheet.flatten(list().props.style).marginRight;

  render(offers('Cinema', 'Kids', 'Sports'));
  for (const width of [900, 800]) fireEvent(list(), 'contentSizeChange', width, 100);
  expect(getMargin()).toBeUndefined();

  const margins = [offers('Cinema', 'Kids'), offers('Cinema')].map((fewer) => {
    screen.rerender(fewer);
    fireEvent(list(), 'contentSizeChange', 300, 100);
    return getMargin();
  });
  expect(margins).toEqual([StyleSheet.hairlineWidth, undefined]);
});

describe('a row that fails to render', () => {
  const emitEvent = jest.fn();
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>
      <DataLayerContext value={{ ...noopDataLayer, emitEvent }}>{children}</DataLayerContext>
    </QueryClientProvider>
  );
  const withHelp = (element: ReactElement) => [
    { key: 'bill', when: true, element },
    { key: 'help', when: true, element: <Text>Help</Text> },
  ];

  beforeEach(() => {
    emitEvent.mockClear();
    jest.spyOn(console, 'error').mockReturnValue();
  });

  test('is left out and reported once, and returns with other props', () => {
    const rows = (bill: string) => withHelp(<Bill {...JSON.parse(bill)} />);
    const { rerender } = render(<Rows rows={rows('{ "total": "12.50" }')} />, { wrapper });
    rerender(<Rows rows={rows('{ "total": "13.50" }')} />);
    expect(screen.getByText('Help')).toBeOnTheScreen();
    expect(emitEvent).toHaveBeenCalledTimes(1);

    rerender(<Rows rows={rows('{ "total": 12.5 }')} />);
    expect(screen.getByText('12.50')).toBeOnTheScreen();
  });

  test('is rendered again once a stored response, which may be the reason, has been refetched', async () => {
    client.setQueryData(['Bill'], { total: '12.50' });
    client.invalidateQueries({ queryKey: ['Bill'] });
    render(<Rows rows={withHelp(<FetchedBill />)} />, { wrapper });
    expect(screen.getByText('Help')).toBeOnTheScreen();
    expect(await screen.findByText('12.50')).toBeOnTheScreen();
  });

  describe('because of an old response', () => {
    const removed = jest.fn();
    const wrongBill = JSON.parse('{ "total": "12.50" }');

    async function wait(seconds: number) {
      for (let second = 0; second < seconds; second += 1) {
        await act(() => jest.advanceTimersByTimeAsync(1000));
      }
    }

    beforeEach(() => {
      jest.useFakeTimers();
      jest.clearAllMocks();
      client.setQueryData(['Bill'], wrongBill, { updatedAt: Date.now() - 3_600_000 });
      client.getQueryCache().subscribe(({ type }) => type === 'removed' && removed());
    });
    // Hidden screens show the old response, too. Without it, a form would close.
    afterEach(() => expect(removed).not.toHaveBeenCalled());

    test('returns although the server fails at first', async () => {
      fetchBill.mockRejectedValueOnce(new Error('No response'));
      render(<Rows rows={withHelp(<FetchedBill />)} />, { wrapper });
      await wait(15);
      expect(screen.getByText('12.50')).toBeOnTheScreen();
    });

    test('returns once the value is corrected, after few requests', async () => {
      fetchBill.mockImplementation(async () => ({ ...wrongBill }));
      render(<Rows rows={withHelp(<FetchedBill />)} />, { wrapper });
      await wait(3600);
      expect(fetchBill.mock.calls.length).toBeLessThan(20);

      fetchBill.mockImplementation(async () => ({ total: 12.5 }));
      await wait(300);
      expect(screen.getByText('12.50')).toBeOnTheScreen();
    });

    test('does not send a disabled query', async () => {
      render(<Rows rows={withHelp(<FetchedBill enabled={false} />)} />, { wrapper });
      await wait(60);
      expect(fetchBill).not.toHaveBeenCalled();
    });
  });

  test('is rendered again once a context, which may be the reason, has other data', async () => {
    render(<Page rows={withHelp(<Title />)} />, { wrapper });
    expect(screen.getByText('Help')).toBeOnTheScreen();
    expect(await screen.findByText('Offers')).toBeOnTheScreen();
  });

  test.each(['render', 'effect'] as const)(
    'sends only a few requests if every response makes it fail in its %s',
    async (phase) => {
      jest.useFakeTimers();
      const fetchTime = jest.fn(() => pause(1).then(Date.now));
      render(<Rows rows={withHelp(<Clock {...{ phase, fetchTime }} />)} />, { wrapper });
      for (let step = 0; step < 600; step += 1) {
        await act(() => jest.advanceTimersByTimeAsync(100));
      }
      expect(fetchTime.mock.calls.length).toBeLessThan(10);
      expect(emitEvent).toHaveBeenCalledTimes(1);
    },
  );
});
