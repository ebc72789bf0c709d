import { fireEvent, screen } from '@testing-library/react-native';
import { KovaEnvironmentVariables } from 'config/settings';
import { shownAlerts } from 'platform/alert/memory';
import { renderInApp } from 'testing/renderInApp';
import { publish } from '../../../../stand-in/content/editor';
import { createStandIn } from '../../../../stand-in/createStandIn';
import type { Journey } from '../dynamicContent';
import { KOVAV2JourneyTile } from './KOVAV2JourneyTile';

const urls = { url: 'https://live.example/', e05_url: 'https://test.example/' };
const inside = { url_internal: urls };
const outside = { url_external: { ...urls, exit_dialog: { title: 'Leave?' } } };

async function pressTile(open: NonNullable<Journey['action']>['open'], title = 'Help') {
  const standIn = createStandIn();
  standIn.content.publish(
    publish<Journey>('journey', { journey_id: 'it', new_tile: { title }, action: { open } }),
  );
  shownAlerts.length = 0;
  const { unhandledActions } = renderInApp(<KOVAV2JourneyTile journeyID="it" />, { standIn });
  fireEvent.press(await screen.findByText(title || 'No title'));
  return { unhandledActions, dialogs: shownAlerts.map((alert) => alert.title) };
}

test.each([
  ['dev', urls.e05_url],
  ['prod', urls.url],
])(
  'in %s, prefers a link that opens in the app to one that opens in the browser',
  async (environment, url) => {
    KovaEnvironmentVariables.UpdateEnvironmentVariable('ORVO_CONTENT_KOVA_V2_ENV', environment);
    const testID = `help-tile-web-view-${environment}`;
    expect(await pressTile([outside, inside])).toMatchObject({
      unhandledActions: [{ name: 'webViewModal.modal', params: { title: 'Help', url, testID } }],
      dialogs: [],
    });
  },
);

test('asks for confirmation before opening the browser', async () => {
  expect(await pressTile([outside])).toEqual({ unhandledActions: [], dialogs: ['Leave?'] });
});

test.each([
  ['a target', [], 'Help'],
  ['a title', [inside], ''],
])('a tile without %s does nothing', async (_, open, title) => {
  jest.spyOn(console, 'log').mockImplementation();
  expect(await pressTile(open, title)).toEqual({ unhandledActions: [], dialogs: [] });
});
