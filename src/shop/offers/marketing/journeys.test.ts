import { formatJourney } from './formatJourney';
import { getHelpJourneyID, getJourneyIDs } from './getJourneyIDs';
import { transformJourney } from './journeyContent';

afterEach(() => jest.restoreAllMocks());

test.each<[string, (string | undefined)[], string[]]>([
  ['joins lists and omits empty ids', ['["a", "", null]', '["b", 0]'], ['a', 'b']],
  ['accepts plain text as an id', ['gbr:upgrade'], ['gbr:upgrade']],
  ['ignores other JSON and missing content', ['7', '{}', '', undefined, 'b'], ['b']],
])('getJourneyIDs %s', (_, contents, ids) => {
  jest.spyOn(console, 'log').mockImplementation();
  expect(getJourneyIDs(contents.map((content) => ({ mbox: 'offers', content })))).toEqual(ids);
});

test.each([
  ['["", "a", "b"]', 'a'],
  ['["a"', undefined],
  ['a', undefined],
])('the help tile for %s shows the journey %s', (content, id) => {
  expect(getHelpJourneyID({ mbox: 'help', content })).toBe(id);
});

const read = (...journeys: object[]) =>
  transformJourney(JSON.stringify({ data: journeys.map((attributes) => ({ attributes })) }));

test('omits a journey without a tile, and throws if the response has no list', () => {
  expect(read({ journey_id: 'a' }, { journey_id: 'b', new_tile: {} })).toMatchObject([
    { journeyId: 'b', title: '', body: '' },
  ]);
  expect(() => transformJourney('{}')).toThrow();
});

const page = { url: '/deals', e05_url: '/deals' };

test.each<[object, string]>([
  [{ article: {} }, 'journey a'],
  [{ journey: {} }, 'journey a'],
  [{ url_internal: page }, 'app /deals'],
  [{ url_external: page }, 'browser /deals'],
  [{ url_internal: {} }, 'warning This journey opens an internal URL'],
  [{ redirect: page }, 'warning Action not found or not recognised'],
])('pressing a tile with the target %j leads to: %s', (target, outcome) => {
  const done: string[] = [];
  const note = (what: string) => (value: string) => void done.push(`${what} ${value}`);
  jest.spyOn(console, 'warn').mockImplementation(note('warning'));

  for (const journey of read({ journey_id: 'a', new_tile: {}, action: { open: [target] } })) {
    formatJourney(journey, note('journey'), note('app'), note('browser')).onPress();
  }
  expect(done).toEqual([expect.stringContaining(outcome)]);
});
