import { screens } from 'helpers/analyticsKeys';
import { findSuccess } from './linkingSuccess';

const site = screens.partyIdAccountLinkingOrvoProductsSuccess;
const mobile = screens.partyIdAccountLinkingMobileSuccess;

test.each([
  ['https://www.orvo.example/partyid-linking-success?from=app', site],
  ['https://orvo.example/partyid-linking-success', undefined],
  ['https://www.orvo.example/help?next=/partyid-linking-success', undefined],
  ['https://any.example/my/productsettings/mobile/?tab=1', mobile],
  ['https://www.orvo.example/productsettings/mobile/sim', undefined],
  ['https://www.orvo.example/ProductSettings/mobile', undefined],
  ['https://www.orvo.example/help?next=/productsettings/mobile', undefined],
  ['https://www.orvo.example/partyid-linking-success/productsettings/mobile', site],
  ['not a URL', undefined],
])('a page at %s reports the success screen %s', (url, success) => {
  expect(findSuccess(url)).toBe(success);
});
