import { ORVO_SESSION_CONTEXT } from 'core/gateway/headers';
import { sessionContext } from 'core/store/sessionContexts';
import { signInTo } from 'testing/signInTo';
import { fetchCrossSellOffers, fetchVendraOffers } from './fetchOffers';

// Each sales journey has a basket of its own, and the gateway finds the journey by this header.
test('fetches at the same time start one journey, and each of them names it', async () => {
  const { store } = signInTo();
  const send = jest.spyOn(globalThis, 'fetch');
  await Promise.all([
    store.dispatch(fetchVendraOffers({ catalogueName: 'vendra-tv-sellable' })),
    store.dispatch(fetchCrossSellOffers({ catalogueName: 'tv-sports-cross-sell' })),
  ]);

  const named = send.mock.calls.map(([request]) =>
    (request as Request).headers.get(ORVO_SESSION_CONTEXT),
  );
  // The start of the journey, and the two fetches.
  expect(named).toEqual(Array(3).fill(sessionContext.vendra));
});
