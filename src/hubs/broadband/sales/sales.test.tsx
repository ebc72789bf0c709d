import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { remoteValues } from 'platform/remoteConfig/memory';
import { type Options, renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../../stand-in/createStandIn';
import { BroadbandProspectScreen } from './britain/BroadbandProspectScreen';
import { BroadbandScreen } from './introduction/BroadbandScreen';
import { BroadbandProspectScreenROI } from './ireland/BroadbandProspectScreenROI';

const countries = {
  british: { as: 'jamie', Page: BroadbandProspectScreen, map: 'broadband_prospect_features' },
  irish: { as: 'cian', Page: BroadbandProspectScreenROI, map: 'broadband_prospect_features_roi' },
};

const routes = [{ name: ScreenNames.WEB_VIEW_MODAL }];

async function open(country: keyof typeof countries, switches: string, options?: Options) {
  const { as, Page, map } = countries[country];
  remoteValues[map] = switches;
  const trackHub = jest.fn();
  const app = renderInApp(<Page />, { as, routes, spies: { trackHub }, ...options });
  await screen.findByTestId('screen-with-header-scrollview');
  await waitFor(() => expect(trackHub).toHaveBeenCalled());
  return { ...app, trackHub };
}

const sectionsByMark: Record<string, string> = {
  'broadband-prospect-heading': 'hero',
  'broadband-prospect-speeds-heading': 'speeds',
  'broadband-prospect-rtbs': 'reasons',
  'new-wifi-ample-tile-heading': 'wifi',
  'full-fibre-tile-heading': 'fibre',
  'gaming-tile-heading': 'gaming',
  'bb-switching': 'switching',
  'broadband-prospect-legal-accordian': 'legals',
};
const listSections = () =>
  screen
    .queryAllByTestId(new RegExp(`^(${Object.keys(sectionsByMark).join('|')})$`))
    .map(({ props }) => sectionsByMark[props.testID])
    .join(' ');

const backwards = JSON.stringify({
  legals: true,
  switching: true,
  gaming: true,
  fullFibre: true,
  wifiAmple: true,
  RTBs: true,
  speedsAndPrices: true,
  hero: true,
});

test.each([
  ['british', backwards, 'hero speeds reasons wifi fibre gaming switching legals'],
  ['british', '{"hero": false, "legals": false}', 'hero'],
  ['british', 'not JSON', 'hero'],
  ['british', '{"legals": true}', 'legals'],
  ['british', '{"rtbs": true}', ''],
  ['irish', backwards, 'hero speeds fibre switching legals'],
  ['irish', '{"gaming": true}', ''],
] as const)('the %s page with %s shows: %s', async (country, switches, sections) => {
  // The page tracks the visit once it has rendered the recommendation, which `open` waits for.
  remoteValues.feature_flag_broadband_prospect_recommendation_roi = true;
  await open(country, switches);
  await waitFor(() => expect(listSections()).toBe(sections));
});

test('tracks each visit once, with the recommendation’s tile', async () => {
  const { trackHub, navigation } = await open('british', '{}');
  fireEvent.press(screen.getByText('Get Orvo Broadband'));
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    title: 'Get Orvo Broadband',
    testID: 'broadband-prospect-get-orvo-broadband',
  });
  act(navigation.goBack);

  const tiles = [
    expect.objectContaining({ key: expect.stringContaining('nba-broadband-prospect') }),
  ];
  expect(trackHub.mock.calls).toEqual(Array(2).fill(['broadband', 'main-prospect', { tiles }]));
});

test('tracks the visit even if the recommendation fails or is switched off', async () => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', { status: 500, when: 'prospect-bb-deals' });
  const british = await open('british', '{}', { standIn });
  expect(british.trackHub.mock.calls).toEqual([['broadband', 'main-prospect', { tiles: [] }]]);

  remoteValues.feature_flag_broadband_prospect_recommendation_roi = false;
  const irish = await open('irish', '{}');
  expect(irish.trackHub.mock.calls).toEqual([['broadband', 'broadband-roi', { tiles: [] }]]);
});

test.each([
  ['once', jest.fn()],
  ['never, if a deep link has passed a string', 'true'],
])(
  'after a visit to the shop, the introduction refetches the profile %s',
  async (_, refetchProfile) => {
    remoteValues.vantor_refetch_enabled = true;
    const { navigation } = renderInApp(<BroadbandScreen route={{ params: { refetchProfile } }} />, {
      as: 'jamie',
      routes,
    });
    fireEvent.press(await screen.findByTestId('broadband-screen-button'));
    const count = () => (typeof refetchProfile === 'string' ? 0 : refetchProfile.mock.calls.length);
    expect(count()).toBe(0);
    act(navigation.goBack);
    expect(count()).toBe(typeof refetchProfile === 'string' ? 0 : 1);
  },
);
