import { fireEvent, screen } from '@testing-library/react-native';
import { Section } from 'design/press';
import { ScreenNames } from 'helpers/screens';
import { remoteValues } from 'platform/remoteConfig/memory';
import { renderInApp } from 'testing/renderInApp';
import { ActionTile, type ActionTileProps } from './ActionTile';

test('labels a critical card as important, and shows the alert icon for an unknown one', () => {
  renderInApp(<ActionTile isCritical icon="constructor" description={'One\ntwo\nthree'} />);
  expect(screen.getByTestId('action-tile')).toHaveProp(
    'accessibilityLabel',
    'Important: One two\nthree',
  );
  expect(screen.getByTestId('action-tile-icon-linearAlert')).toBeOnTheScreen();
});

const eSim = { ctaContent: { id: 'install-esim' }, actionableId: 'sim-1' };
const page = (id: string) => ({ ctaContent: { id, type: 'url_internal', url: '/sign' } });
const toESim = (screen: string) => ({
  name: ScreenNames.ESIM_MODAL,
  params: { screen, params: { sid: 'sim-1', simPosition: 2 } },
});

test.each<[string, ActionTileProps, boolean, object[]]>([
  ['an eSIM opens its QR code', eSim, false, [toESim(ScreenNames.SEAMLESS_ACTIVATION_QR)]],
  [
    'an eSIM opens the native installation if that is enabled',
    eSim,
    true,
    [toESim(ScreenNames.ESIM_INSTALL_PICKED_ESIM_SCREEN)],
  ],
  ['an eSIM without an id does nothing', { ...eSim, actionableId: undefined }, true, []],
  [
    'a web page opens it with the heading as its title',
    page('help'),
    false,
    [{ name: ScreenNames.WEB_VIEW_MODAL, params: { title: 'Soon', testID: 'action-tile' } }],
  ],
  [
    'a credit agreement opens the modal that detects the signature',
    page('CREDIT_AGREEMENT'),
    false,
    [{ name: ScreenNames.CUSTOMER_ACTIONS_WEB_VIEW_MODAL }],
  ],
])('a press on the card for %s', (_, action, isNative, places) => {
  remoteValues.feature_flag_enable_native_seamless_esim_installation = isNative;
  const trackPress = jest.fn();
  const { unhandledActions } = renderInApp(
    <Section name="actions">
      <ActionTile {...action} heading="Soon" position={2} analyticsElement="card" />
    </Section>,
    { spies: { trackPress } },
  );

  fireEvent.press(screen.getByRole('button'));

  expect(unhandledActions).toMatchObject(places);
  expect(trackPress).toHaveBeenCalledWith('actions:p3', 'card', {}, 'button');
});
