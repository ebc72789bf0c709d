import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { useCatalogueProductQuery } from 'core/operations/catalogueProduct.generated';
import { EventAction } from 'helpers/events';
import { ScreenNames } from 'helpers/screens';
import { Text } from 'react-native';
import { renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../stand-in/createStandIn';
import { ProductRecommendation } from './ProductRecommendation';
import { useProductRecommendation } from './useProductRecommendation';

const card = {
  analyticsSection: 'nba-home',
  channel: 'ORVOAPP',
  context: 'my-orvo-bb-deals',
  testID: 'card',
} as const;

function place(options: Parameters<typeof renderInApp>[1]) {
  const onLoad = jest.fn();
  return { onLoad, ...renderInApp(<ProductRecommendation {...card} onLoad={onLoad} />, options) };
}

test('reports its tile, and adds the section to the URL that its button opens', async () => {
  const emitEvent = jest.fn();
  const { onLoad, unhandledActions } = place({ spies: { emitEvent } });
  fireEvent.press(await screen.findByRole('button', { name: 'Choose my speed' }));

  const testID = 'product-card-recommendation-web-view';
  const url = 'https://www.orvo.example/shop/broadband?option=900&irct=kova--nba-home--fibre';
  expect(onLoad.mock.calls).toEqual([
    [
      [
        {
          key: 'nba-home',
          value: [{ analyticsElement: 'my-orvo-bb-deals-full-fibre-900-pricing:true' }],
        },
      ],
    ],
  ]);
  expect(emitEvent).toHaveBeenCalledWith(EventAction.CLICK, 'test.screen', {
    context: 'my-orvo-bb-deals',
    recId: 'full-fibre-900',
    testID,
  });
  expect(unhandledActions).toMatchObject([
    { name: ScreenNames.WEB_VIEW_MODAL, params: { title: 'Full Fibre 900', url, testID } },
  ]);
});

test.each([
  ['nothing is recommended', 'carys', {}],
  ['the gateway fails', 'amara', { status: 503 }],
])('renders nothing and reports no tile if %s', async (_, as, fault) => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', fault);
  const { onLoad } = place({ as, standIn });

  await waitFor(() => expect(onLoad.mock.calls).toEqual([[[]]]));
  expect(screen.queryByText('Suggested for you')).toBeNull();
});

test('waits for the first report of tiles and ignores later ones', () => {
  const { result } = renderHook(() => useProductRecommendation(true));
  expect(result.current.shouldWaitForRecommendationTileToLoad).toBe(true);

  act(() => result.current.onRecommendationTileLoad([]));
  act(() => result.current.onRecommendationTileLoad([{ key: 'nba-home' }]));
  expect(result.current).toMatchObject({
    shouldWaitForRecommendationTileToLoad: false,
    hasRecommendationData: false,
    recommendationTileData: [],
  });
});

const LastRow = () => {
  const { hasRecommendationData, onRecommendationTileLoad } = useProductRecommendation(true);
  if (!hasRecommendationData) return <Text>Other offers</Text>;
  return <ProductRecommendation {...card} onLoad={onRecommendationTileLoad} />;
};

const earlier = {
  recommendationId: 'sim',
  content: { heading: 'SIM only', action: { label: 'See more', path: '/sim' } },
};

test.each([
  ['a recommendation although there was none', [], 'amara', 'Full Fibre 900'],
  ['other offers although there was a recommendation', [earlier], 'carys', 'Other offers'],
])('shows %s when the app was last used', async (_, products, as, expected) => {
  const routes = [{ name: ScreenNames.HOME_SCREEN, component: LastRow }];
  const { navigation, queryClient } = renderInApp(null, { as, routes });
  const { channel, context } = card;
  const queryKey = useCatalogueProductQuery.getKey({
    recommendationContext: 'RECOMMENDATIONS',
    channel,
    context,
  });
  queryClient.setQueryData(queryKey, { sales: { catalogue: { products } } }, { updatedAt: 1 });
  act(() => navigation.navigate(ScreenNames.HOME_SCREEN));
  expect(await screen.findByText(expected)).toBeOnTheScreen();
});
