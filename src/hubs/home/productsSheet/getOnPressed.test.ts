import { ScreenNames } from 'helpers/screens';
import { getOnPressed } from './getOnPressed';

const inSheet = 'vedezozaz://CUSTOMER_PRODUCTS_NAVIGATOR/CUSTOMER_PRODUCTS_WEB_VIEW_MODAL';

test('opens a web page inside the sheet, even without a title', () => {
  const navigate = jest.fn();
  getOnPressed(navigate, { key: 'bill', url: `${inSheet}?url=/bill` })?.();
  expect(navigate).toHaveBeenCalledWith(ScreenNames.CUSTOMER_PRODUCTS_WEB_VIEW_MODAL, {
    title: '',
    url: '/bill',
    testID: 'dynamic-height-bill-web-view',
  });
});

test.each([
  `${inSheet}?title=Bill`,
  'vedezozaz://MODAL_NAVIGATOR/CUSTOMER_PRODUCTS_WEB_VIEW_MODAL?url=/bill',
  'vedezozaz://CUSTOMER_PRODUCTS_NAVIGATOR/UNHEARD_OF?url=/bill',
  '/bill',
])('returns no handler for %s', (url) => {
  expect(getOnPressed(jest.fn(), { key: 'bill', url })).toBeUndefined();
});
