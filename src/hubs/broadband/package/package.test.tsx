import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { CmsPageVariant } from 'content/page';
import { ScreenNames } from 'helpers/screens';
import { Image } from 'react-native';
import { refetchAll } from 'testing/refetchAll';
import { type Options, renderInApp } from 'testing/renderInApp';
import { createStandIn, type StandIn } from '../../../../stand-in/createStandIn';
import type { Fault } from '../../../../stand-in/faults';
import { broadband, rolling } from '../../../../stand-in/personas/products';
import { BroadbandPackagePlaybackTile } from './BroadbandPackagePlaybackTile';
import { PackagePlaybackScreen } from './modal/PackagePlaybackScreen';
import { useLogoShape } from './useLogoShape';

const openModal = (as: string, options?: Options) =>
  renderInApp(<PackagePlaybackScreen />, {
    as,
    routes: [{ name: ScreenNames.WEB_VIEW_MODAL }],
    ...options,
  });

function failing(service: string, fault: Fault) {
  const standIn = createStandIn();
  standIn.faults.set(service, { status: 500, ...fault });
  return { standIn };
}

describe('the modal', () => {
  test.each([
    ['amara', /Days left: 60/, { talk: true, extras: true, bar: true, bill: true }],
    ['carys', /410 days left/, { talk: false, extras: false, bar: true, bill: true }],
    ['gwen', /on a rolling contract/, { talk: true, extras: true, bar: false, bill: true }],
    ['owen', /542 days left/, { talk: false, extras: false, bar: true, bill: false }],
  ])('shows %s the contract status %s', async (as, status, parts) => {
    const { queryClient } = openModal(as);
    await screen.findByText(status);
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    await waitFor(() =>
      expect({
        talk: !!screen.queryByTestId('talk-tab'),
        extras: !!screen.queryByText('Your extras'),
        bar: !!screen.queryByTestId('progress-bar'),
        bill: !!screen.queryByTestId('see-my-bill-cta'),
      }).toEqual(parts),
    );
  });

  test.each([
    ['carys', /410 days left/],
    // Her contract ends soon, but she has already chosen her next deal.
    ['amara', /60 days left/],
  ])(
    'while %s has another line on order, describes the contract of the one in use',
    async (as, text) => {
      const standIn = createStandIn();
      const held = standIn.personas.find(as)?.me.portfolio?.products;
      held?.unshift(
        broadband('ORVO_FULL_FIBRE_VELOCOR_BROADBAND', 'Velocor', { status: 'PREACTIVE' }),
      );
      openModal(as, { standIn });
      await screen.findByText(text);
      expect(screen.getByTestId('view-package')).toHaveTextContent('Check upgrade options');
    },
  );

  test('does not say that a customer who has given notice has a rolling contract', async () => {
    const standIn = createStandIn();
    const held = standIn.personas.find('gwen')?.me.portfolio?.products;
    for (const product of held ?? []) product.status = 'PENDING_CANCEL';
    openModal('gwen', { standIn });
    await screen.findByTestId('view-package');
    expect(screen.queryByText(/contract/i)).toBeNull();
  });

  test.each([
    ['is unknown', null, []],
    [
      'has passed and another line is on order',
      '2020-01-31',
      [broadband('ORVO_FULL_FIBRE_VELOCOR_BROADBAND', 'Velocor', { status: 'PREACTIVE' })],
    ],
  ])('says nothing about the end of a contract if it %s', async (_, endDate, ordered) => {
    const standIn = createStandIn();
    const held = standIn.personas.find('carys')?.me.portfolio?.products;
    const line = held?.find(({ type }) => type === 'BROADBAND');
    Object.assign(line?.contract ?? {}, { endDate });
    held?.push(...ordered);
    openModal('carys', { standIn });
    await screen.findByTestId('view-package');
    expect(screen.queryByText(/days left/)).toBeNull();
  });

  test('requests only the descriptions of the customer’s products, and not the fallback first', async () => {
    const { queryClient } = openModal('amara');
    await screen.findByText('Your speeds');
    const answered = queryClient
      .getQueryCache()
      .findAll({ queryKey: ['product-variant'], predicate: (query) => query.isFetched() });
    expect(answered.map(({ queryKey }) => queryKey[1])).toEqual([
      ['KOVA_BB_FULL_FIBRE_500', 'ST_VOIP_ANYTIME_GBR'],
    ]);
  });

  test('links Irish customers to the Irish shop and call prices', async () => {
    const { navigation } = openModal('niamh');
    const opened = () => navigation.getCurrentRoute()?.params;
    fireEvent.press(await screen.findByTestId('view-package'));
    expect(opened()).toMatchObject({ url: expect.stringContaining('/ie/shop/broadband') });

    act(navigation.goBack);
    fireEvent.press(screen.getByTestId('talk-tab'));
    fireEvent.press(screen.getByTestId('orvo-talk-help-tile'));
    expect(opened()).toMatchObject({
      title: 'Call prices',
      url: expect.stringContaining('/ie/talk/'),
    });
  });

  test.each(['view-package', 'see-my-bill-cta'])(
    'opens one page for a double press on %s',
    async (id) => {
      const { navigation } = openModal('amara');
      const button = await screen.findByTestId(id);
      act(() => {
        fireEvent.press(button);
        fireEvent.press(button);
      });
      expect(navigation.getRootState()?.routes).toHaveLength(2);
    },
  );

  test('keeps the speeds expanded after a refetch', async () => {
    const { queryClient, persona } = openModal('amara');
    fireEvent.press(await screen.findByText('Your speeds'));
    const line = persona.me.portfolio?.products?.find(({ type }) => type === 'BROADBAND');
    Object.assign(line?.lineSpeeds ?? {}, { normallyAvailableDownloadSpeedUpper: 530000 });
    await refetchAll(queryClient);
    await screen.findByText('Download: 450 - 530 Mb/s');
  });

  test('shows no contract if the products fail to load, and recovers after a retry', async () => {
    openModal('carys', failing('gateway', { when: 'UserBroadbandAndTalkProducts', times: 1 }));
    const retry = await screen.findByRole('button', { name: /try again/i });
    expect(screen.queryByTestId('view-package')).toBeNull();
    fireEvent.press(retry);
    await screen.findByText(/410 days left/);
  });

  test('does not call a fixed contract rolling if only the contract fails to load', async () => {
    const standIn = createStandIn();
    const held = standIn.personas.find('carys')?.me.portfolio?.products;
    const line = held?.find(({ type }) => type === 'BROADBAND');
    const body = {
      data: { me: { portfolio: { products: [{ ...line, contract: null }] } } },
      errors: [{ path: ['me', 'portfolio', 'products', 0, 'contract'] }],
    };
    const when = 'UserBroadbandAndTalkProducts';
    standIn.faults.set('gateway', { when, status: 200, body, times: 1 });
    openModal('carys', { standIn });
    fireEvent.press(await screen.findByRole('button', { name: /try again/i }));
    await screen.findByText(/410 days left/);
  });

  test('shows the names from the bill if the descriptions fail to load', async () => {
    const emitEvent = jest.fn();
    openModal('amara', {
      ...failing('content', { when: 'product_variant' }),
      spies: { emitEvent },
    });
    await screen.findByText('Full Fibre 500');
    expect(emitEvent).toHaveBeenCalledWith('app.error', expect.any(String), {
      message: 'Content is missing for broadband package Full Fibre 500',
    });
    fireEvent.press(screen.getByTestId('talk-tab'));
    expect(screen.getByTestId('heading-text')).toHaveTextContent('Anytime UK Calls');
  });
});

const openTile = (as: string, standIn: StandIn) =>
  renderInApp(
    <CmsPageVariant cmsPageKey="zuviz3.broadbandAndTalk">
      <BroadbandPackagePlaybackTile />
    </CmsPageVariant>,
    { as, standIn },
  );

test.each([
  ['amara', 'ACTIVE', /Contract end date/],
  ['gwen', 'ACTIVE', /rolling contract/],
  ['amara', 'PREACTIVE', undefined],
  ['gwen', 'PENDING_CANCEL', undefined],
] as const)('the tile of %s with an %s line says %s', async (as, status, text) => {
  const standIn = createStandIn();
  const line = standIn.personas
    .find(as)
    ?.me.portfolio?.products?.find(({ type }) => type === 'BROADBAND');
  Object.assign(line ?? {}, { status });
  openTile(as, standIn);
  await screen.findByText('View your package');
  expect(screen.queryAllByText(text ?? /contract/i).length > 0).toBe(!!text);
});

test('the tile shows the line in use, even if the gateway lists another one that is on order first', async () => {
  const standIn = createStandIn();
  const ordered = broadband('ORVO_FULL_FIBRE_500_BROADBAND', 'Full Fibre 500', {
    status: 'PREACTIVE',
    contract: rolling,
  });
  standIn.personas.find('owen')?.me.portfolio?.products?.unshift(ordered);
  openTile('owen', standIn);
  expect(await screen.findByRole('img', { name: 'Superfast 80' })).toBeOnTheScreen();
  expect(screen.getByText(/Contract end date/)).toBeOnTheScreen();
});

test('ignores the size of a previous logo that arrives late', () => {
  const tell = new Map<string, (width: number, height: number) => void>();
  jest.spyOn(Image, 'getSize').mockImplementation((url, told) => void tell.set(url, told));
  const { result, rerender } = renderHook(
    (url: string) => useLogoShape({ key: '', asset: { url } }),
    { initialProps: '/old.png' },
  );
  rerender('/new.png');
  act(() => tell.get('/new.png')?.(200, 50));
  act(() => tell.get('/old.png')?.(50, 50));
  expect(result.current).toBe(4);
});
