import { decideTvView, type Facts, holdsActiveBox, type TvCustomer } from './decideTvView';

const brio: TvCustomer = {
  hasTv: true,
  hasZelt: false,
  hasActiveBox: true,
  isBasePackActive: true,
  mayAccessTv: true,
};
const goodDay: Facts = {
  isConnected: true,
  isLoading: false,
  isError: false,
  customer: brio,
  hasLinks: true,
  isProspectNative: true,
  isNativeJourneyEnabled: true,
};
const who = (differences: Partial<TvCustomer>) => ({ customer: { ...brio, ...differences } });

test.each<[string, Partial<Facts>, ReturnType<typeof decideTvView>]>([
  ['offline, but everything is cached', { isConnected: false }, 'nativeVendra'],
  ['offline while something is loading', { isConnected: false, isLoading: true }, 'offline'],
  ['the profile is loading', { customer: undefined, isLoading: true }, 'loading'],
  [
    'a failed profile shows an error, not a sales page',
    { customer: undefined, isError: true },
    'error',
  ],
  ['the content page is loading', { hasLinks: false, isLoading: true }, 'loadingPage'],
  ['a content page without links', { hasLinks: false }, 'error'],
  ['no TV', who({ hasTv: false }), 'nativeProspect'],
  ['no permission', { ...who({ mayAccessTv: false }), isProspectNative: false }, 'webProspect'],
  [
    'an older box, even with the native journey switched on',
    who({ hasActiveBox: false }),
    'standard',
  ],
  [
    'TV over the internet',
    who({ hasTv: false, hasZelt: true, hasActiveBox: false }),
    'nativeVendra',
  ],
  ['the base pack is not active', who({ isBasePackActive: false }), 'webVendra'],
  ['the native journey is switched off', { isNativeJourneyEnabled: false }, 'webVendra'],
])('chooses the view of the TV tab: %s', (_, facts, view) => {
  expect(decideTvView({ ...goodDay, ...facts })).toBe(view);
});

test.each([
  ['PREACTIVE', true],
  ['PENDING_CANCEL', true],
  ['RESTRICTED', false],
  [undefined, false],
] as const)('a box with the status %s counts as active: %s', (status, counts) => {
  const puck = { featuredCategory: 'TALLIS', status: 'ACTIVE' } as const;
  expect(holdsActiveBox([puck, { featuredCategory: 'ORVOBRIO', status }])).toBe(counts);
});
