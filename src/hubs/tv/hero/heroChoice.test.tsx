import { selectPersonalisation, transformDynamicHero } from './heroChoice';

test.each([
  ['static:derby', true],
  ['bigvideo:derby', true],
  ['static:', false],
  ['carousel', false],
])('the experience "%s" selects a dynamic hero: %s', (experience, isDynamic) => {
  const other = { reference: 'other', experience: 'video:other' };
  const personalisations = [null, other, { reference: 'my_orvo_tv.hero.no_1', experience }];
  expect(selectPersonalisation({ personalisations }).isDynamicHeroPersonalisation).toBe(isDynamic);
});

const section = (key: string) => ({
  key,
  media: ['video', 'image'].map((kind) => ({
    key: `${kind}-media`,
    asset: { url: `${key} ${kind}` },
  })),
});

test.each([
  ['video:Derby Day:more', 'Derby Day video', 'derby-day'],
  ['bigvideo:Derby Day', 'Derby Day image', 'derby-day'],
  ['video:withdrawn', 'default image', 'default'],
])('the experience "%s" shows the picture or video "%s"', (experience, uri, analyticsElement) => {
  const pod = { section: [section('default'), section('Derby Day')] };
  expect(transformDynamicHero(pod, experience)).toMatchObject({
    contents: { media: { source: { uri } } },
    analyticsElement,
  });
});
