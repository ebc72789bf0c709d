import { firebaseDefaults, readGranularMaintenance, readHomeScreenAlert } from 'config/remote';
import { readDeepLinkExceptions, readDeepLinkRedirects } from './links';
import { readConsentIds, readNames, readOneTimeHighlights } from './names';
import { readUmlautConfig, UmlautConfigDefault } from './networkQuality';
import { defaultBroadbandProspectConfig, readProspectFeatures } from './prospectFeatures';
import { readScreenContent } from './screenContent';
import { compileRules, defaultURLObfuscationRules, serializeRules } from './urlRules';
import { defaultWaitingRoomConfig, readWaitingRoom } from './waitingRoom';

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

const prospect = (text: string) => readProspectFeatures(text, defaultBroadbandProspectConfig);
const umlaut = (text: string) => readUmlautConfig(text, () => {});
const queue = { enabled: true, exemptTimeMins: 5, waitTimeMins: 10, message: 'Soon' };
const texts = { heading: 'Back soon', subHeading: 'We are at work', body: 'Come back at six' };
const { vip: _, ...sixHubs } = JSON.parse(firebaseDefaults.granular_maintenance_mode);

test.each<[string, (text: string) => unknown, unknown, unknown]>([
  ['prospect sections as given', prospect, { gaming: true }, { gaming: true }],
  ['prospect sections all off', prospect, { hero: false }, defaultBroadbandProspectConfig],
  ['a list of prospect sections', prospect, [true], defaultBroadbandProspectConfig],
  ['a whole waiting room', readWaitingRoom, queue, queue],
  ['a half waiting room', readWaitingRoom, { enabled: true }, defaultWaitingRoomConfig],
  ['no waiting room', readWaitingRoom, null, defaultWaitingRoomConfig],
  [
    'maintenance that forgets a hub',
    (text) => readGranularMaintenance(text).home.maintenanceModeEnabled,
    { ...sixHubs, home: { maintenanceModeEnabled: true } },
    false,
  ],
  [
    'measuring without a cohort',
    umlaut,
    { enabled: true },
    { ...UmlautConfigDefault, enabled: true, productHoldings: [] },
  ],
  ['measuring of the wrong form', umlaut, 'on', UmlautConfigDefault],
  ['screen texts without buttons', readScreenContent, texts, { ...texts, ctas: [] }],
  [
    'screen texts with half a button',
    readScreenContent,
    { ...texts, ctas: [{ text: 'Help' }, null] },
    { ...texts, ctas: [] },
  ],
  ['screen texts without a body', readScreenContent, { ...texts, body: '' }, undefined],
  ['no home alert', readHomeScreenAlert, {}, undefined],
  ['names among other things', readNames, ['a', '', 5, null, 'b'], ['a', 'b']],
  ['names of the wrong form', readNames, { a: 'a' }, []],
  ['deep-link exceptions', readDeepLinkExceptions, { a: '/help', b: '' }, ['/help']],
  ['a redirect that leads nowhere', readDeepLinkRedirects, [{ pathOrigin: '/a' }], []],
  ['consent ids', readConsentIds, { branchID: 'b1', umlautID: 7 }, { branchID: 'b1' }],
  ['highlights', readOneTimeHighlights, { tv: ['a'] }, { tv: ['a'] }],
  ['highlights of an unknown hub', readOneTimeHighlights, { tv: ['a'], radio: ['b'] }, {}],
])('%s', (_name, read, document, expected) => {
  expect(read(JSON.stringify(document))).toEqual(expected);
});

test('a text that is no JSON gives the default and is reported', () => {
  const onFailure = jest.fn();
  expect(readUmlautConfig('{enabled', onFailure)).toEqual(UmlautConfigDefault);
  expect(onFailure).toHaveBeenCalledWith(expect.any(SyntaxError));
});

describe('address rules', () => {
  it('come back whole from their text', () => {
    const rules = [
      ...defaultURLObfuscationRules,
      { query_parameter: 'id', if_matching: /\/bill/i },
    ];
    expect(compileRules(serializeRules(rules))).toEqual({ rules, errors: [] });
  });

  it.each(['', '{}', '["code"]', '[{"pattern":"/(/"}]', '[{"query_parameter":"a","pattern":"b"}]'])(
    'are refused as a whole: %s',
    (text) => expect(compileRules(text)).toEqual({ rules: [], errors: [expect.any(String)] }),
  );
});
