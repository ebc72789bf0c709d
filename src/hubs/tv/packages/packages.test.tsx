import { fireEvent, screen } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { renderInApp } from 'testing/renderInApp';
import { page } from '../../../../stand-in/content/editor';
import { createStandIn } from '../../../../stand-in/createStandIn';
import { ChannelListModal } from './ChannelListModal';
import { ProductTileModal } from './ProductTileModal';

test('a package’s button opens the page for changing it', () => {
  const cta = [{ key: 'orvoSovrel.changeMyPackage', text: 'Change', url: '/change' }];
  const { unhandledActions } = renderInApp(<ProductTileModal route={{ params: { cta } }} />);
  fireEvent.press(screen.getByText('Change'));
  expect(unhandledActions).toMatchObject([
    { name: ScreenNames.WEB_VIEW_MODAL, params: { url: '/change' } },
  ]);
});

test('shows no button if a deep link passes a string instead of buttons', () => {
  renderInApp(<ProductTileModal route={{ params: { bodyText: 'Films', cta: 'Change' } }} />);
  expect(screen.getByText('Films')).toBeTruthy();
  expect(screen.queryByTestId('modal-with-body-cta')).toBeNull();
});

test.each([
  [['my-orvo-tv', 'zuviz3'], 'zuviz3'],
  [['my-orvo-tv'], 'my-orvo-tv'],
  [[], 'Channels'],
])('if the content has channel lists from %j, the sheet shows "%s"', async (owners, title) => {
  const standIn = createStandIn();
  const pods = owners.map((heading) => [
    `${heading}.product-details.channel-list.kids`,
    { heading },
  ]);
  standIn.content.publish(page('lists', { pods: Object.fromEntries(pods) }));
  const params = { pageKey: 'lists', productKey: 'kids' };
  renderInApp(<ChannelListModal route={{ params }} />, { standIn });
  expect(await screen.findByText(title)).toBeTruthy();
});

test('the sheet with the channels can be closed if its content fails to load', () => {
  const standIn = createStandIn();
  standIn.faults.set('content', { status: 503 });
  const params = { pageKey: 'lists', productKey: 'kids' };
  renderInApp(<ChannelListModal route={{ params }} />, { standIn });
  expect(screen.getByTestId('close-modal-button')).toBeOnTheScreen();
});
