import { remoteValues } from 'platform/remoteConfig/memory';
import { EXPERIMENT_MAPPING, isProductDescriptionPageEnabled } from './productPages';
import { withSalesContext } from './withSalesContext';

const switchProductPages = (isOn: boolean) => {
  remoteValues.feature_flag_enable_product_description_page_navigation = isOn;
};

test.each([
  ['ORVO_LUMIRA_SPORTS_ROI', false, true],
  ['AMP_DISNEY_PLUS_STANDARD_ROI', false, false],
  ['AMP_DISNEY_PLUS_STANDARD_ROI', true, true],
  ['TV_BT_SPORT', false, false],
  ['TV_BT_SPORT', true, true],
  ['constructor', true, false],
  [undefined, true, false],
])('the product %s, owned: %s, has a page in the app: %s', (reference, owned, hasPage) => {
  switchProductPages(true);
  expect(isProductDescriptionPageEnabled(reference, owned, [])).toBe(hasPage);
  switchProductPages(false);
  expect(isProductDescriptionPageEnabled(reference, owned, [])).toBe(false);
});

test('opens a trial page only for customers in its experiment', () => {
  switchProductPages(true);
  EXPERIMENT_MAPPING.set('NEW', { catalogue: { alwaysEnabled: false, experiment: 'trial' } });
  const opensWith = (name: string, isDecisionOn: boolean) =>
    isProductDescriptionPageEnabled('NEW', false, [{ name, isDecisionOn }]);
  expect([opensWith('trial', true), opensWith('trial', false), opensWith('other', true)]).toEqual([
    true,
    false,
    false,
  ]);
});

test.each([
  ['/myorvo/tv/packs?c=old&irct=1', '/myorvo/tv/packs?c=my-orvo-tv&irct=1'],
  ['https://orvo.example/myorvo/tv#top', 'https://orvo.example/myorvo/tv?c=my-orvo-tv'],
  ['http://orvo.example/myorvo/tv', '/myorvo/tv?c=my-orvo-tv'],
  ['/help#top', '/help#top'],
  ['https://[/myorvo/tv', 'https://[/myorvo/tv'],
])('with the sales context, the address %s becomes %s', (address, opened) => {
  expect(withSalesContext(address)).toBe(opened);
});
