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
  ['offline with all at hand', { isConnected: false }, 'nativeVendra'],
  ['offline with something to load', { isConnected: false, isLoading: true }, 'offline'],
  ['no profile yet', { customer: undefined, isLoading: true }, 'loading'],
  ['a failed profile sells nothing', { customer: undefined, isError: true }, 'error'],
  ['no page', { hasLinks: false, isError: true }, 'nothing'],
  ['no television', who({ hasTv: false }), 'nativeProspect'],
  ['no permission', { ...who({ mayAccessTv: false }), isProspectNative: false }, 'webProspect'],
  ['an older box, whatever the flags', who({ hasActiveBox: false }), 'standard'],
  ['over the internet', who({ hasTv: false, hasZelt: true, hasActiveBox: false }), 'nativeVendra'],
  ['a pack that is not active', who({ isBasePackActive: false }), 'webVendra'],
  ['the native journey off', { isNativeJourneyEnabled: false }, 'webVendra'],
])('%s', (_, facts, view) => {
  expect(decideTvView({ ...goodDay, ...facts })).toBe(view);
});

test.each([
  ['PREACTIVE', true],
  ['PENDING_CANCEL', true],
  ['RESTRICTED', false],
  [undefined, false],
] as const)('a box that is %s counts: %s', (status, counts) => {
  const puck = { featuredCategory: 'TALLIS', status: 'ACTIVE' } as const;
  expect(holdsActiveBox([puck, { featuredCategory: 'ORVOBRIO', status }])).toBe(counts);
});
