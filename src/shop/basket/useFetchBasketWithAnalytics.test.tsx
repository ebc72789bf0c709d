import { act } from '@testing-library/react-native';
import { clearSessionContexts } from 'core/store/userSlice';
import { refetchAll } from 'testing/refetchAll';
import { renderInApp } from 'testing/renderInApp';
import { addToBasket, removeFromBasket } from '../../../stand-in/shop/basket';
import { useFetchBasketWithAnalytics } from './useFetchBasketWithAnalytics';

function Basket() {
  useFetchBasketWithAnalytics({ shouldFetchBasket: true, isFocused: true });
  return null;
}

test('after the sales session has expired, a basket with the same products is tracked as new', async () => {
  const trackBasket = jest.fn();
  const { persona, queryClient, store } = renderInApp(<Basket />, {
    as: 'amara',
    spies: { trackBasket },
  });
  async function fillBasket() {
    addToBasket(persona, 'MOV_COMP', 'P24M');
    await refetchAll(queryClient);
  }

  await fillBasket();
  removeFromBasket(persona, 'MOV_COMP');
  act(() => void store.dispatch(clearSessionContexts()));
  await refetchAll(queryClient);
  await fillBasket();
  expect(trackBasket.mock.calls.map(([type]) => type)).toEqual(['quote_create', 'quote_create']);
});
