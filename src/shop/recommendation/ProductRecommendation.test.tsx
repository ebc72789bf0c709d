import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { EventAction } from 'helpers/events';
import { ScreenNames } from 'helpers/screens';
import { renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../stand-in/createStandIn';
import { ProductRecommendation } from './ProductRecommendation';
import { useProductRecommendation } from './useProductRecommendation';

function place(options: Parameters<typeof renderInApp>[1]) {
  const onLoad = jest.fn();
  const card = (
    <ProductRecommendation
      analyticsSection="nba-home"
      channel="ORVOAPP"
      context="my-orvo-bb-deals"
      onLoad={onLoad}
      testID="card"
    />
  );
  return { onLoad, ...renderInApp(card, options) };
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
