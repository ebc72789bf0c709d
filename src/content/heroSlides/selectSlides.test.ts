import type { ContentPod } from 'core/content';
import { selectSlides } from './selectSlides';

const pod = (key: string, fields?: Partial<ContentPod>): ContentPod => ({
  key,
  title: ` Slide ${key} `,
  heading: 'Film night',
  body_text: 'A **new** premiere!',
  media: [{ key: 'picture', asset: { url: '/cinema.webp' } }],
  ...fields,
});

const select = (pods: ContentPod[], keys = pods.map(({ key }) => key)) =>
  selectSlides(pods, keys, { analyticsSectionName: 'hero-carousel' });

test('returns complete slides only, without duplicates and in the order of the keys', () => {
  const pods = [
    pod('a'),
    pod('b'),
    pod('mute', { heading: ' ' }),
    pod('empty', { body_text: '' }),
    pod('blind', { media: [] }),
  ];
  expect(select(pods, ['mute', 'b', 'unknown', 'b', 'empty', 'blind', 'a'])).toMatchObject([
    {
      analyticsElement: 'slide-b',
      analyticsPosition: 1,
      accessibilityLabel: 'Film night. A new premiere!. Item 1 of 2.',
    },
    { analyticsElement: 'slide-a', analyticsPosition: 2 },
  ]);
});

const recurring = { zero_cost: '£10', prefix: 'From', suffix: 'a month', disclaimer: 'Terms.' };

test.each<[string, Partial<ContentPod>, string]>([
  ['uses the sub-heading if the body is blank', { body_text: ' ', sub_heading: ' Soon ' }, 'Soon.'],
  [
    'adds the price, its disclaimer and the button after the body',
    { body_text: 'Soon', product_price: [{ recurring }], cta: [{ key: 'cta', text: ' Add it ' }] },
    'Soon. From £10 a month. Terms. Add it.',
  ],
  [
    'uses the previous price instead of the prefix',
    {
      body_text: 'Soon',
      product_price: [{ recurring, negative: { recurring: { zero_cost: '£13' } } }],
    },
    'Soon. Was £13, now £10 a month. Terms.',
  ],
  ['ignores an empty price', { body_text: 'Soon', product_price: [{}] }, 'Soon.'],
])('accessibility label: %s', (_, fields, label) => {
  expect(select([pod('a', fields)])[0]?.accessibilityLabel).toBe(`Film night. ${label}`);
});
