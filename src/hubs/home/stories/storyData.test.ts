import { formatStoriesForAdobeAnalytics } from './formatStoriesForAdobeAnalytics';
import { transformStoriesCMSDataToStoryData } from './storyData';

const group = (...ids: string[]) => ({
  relationships: { stories: { data: ids.map((id) => ({ id })) } },
});
const story = (id: string, ...segments: string[]) => ({
  id,
  attributes: {
    analytics_reference: id,
    segments: segments.map((analytics_reference) => ({ analytics_reference })),
  },
});
const included = [story('sport', 'derby'), story('drama', 'one', 'two')];

test.each([
  [
    'stories are in the order of their group',
    { data: [group('drama', 'sport')], included },
    ['drama', 'sport'],
  ],
  ['a missing story is left out', { data: [group('lost', 'sport')], included }, ['sport']],
  ['only the first group counts', { data: [group('sport'), group('drama')], included }, ['sport']],
  ['there is no group', { data: [], included }, []],
  ['nothing is included', { data: [group('sport')] }, []],
])('lists the stories of the content service: %s', (_, document, references) => {
  const stories = transformStoriesCMSDataToStoryData(document);
  expect(stories.map(({ analyticsElement }) => analyticsElement)).toEqual(references);
});

test('the hub reports a tile for each segment', () => {
  const stories = transformStoriesCMSDataToStoryData({ data: [group('drama', 'sport')], included });
  expect(formatStoriesForAdobeAnalytics(stories)).toEqual([
    { key: 'story:p1:q1', value: { analyticsElement: 'drama-one' } },
    { key: 'story:p1:q2', value: { analyticsElement: 'drama-two' } },
    { key: 'story:p2:q1', value: { analyticsElement: 'sport-derby' } },
  ]);
});
