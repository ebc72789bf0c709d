import type { UserProfileQuery } from 'core/operations/userProfile.generated';
import { selectUserProfile } from './selectors';

const respond = (me: object) => ({ me, identity: null }) as UserProfileQuery;

test.each([
  [{ broadband: true }, true],
  [{ talk: true }, true],
  [{ talk: false }, false],
  [{}, false],
])('a portfolio of %j has broadband or talk: %s', (portfolio, expected) => {
  expect(selectUserProfile(respond({ portfolio })).hasBroadbandOrTalk).toBe(expected);
});

test('an empty response leaves the customer’s services undefined', () => {
  const profile = selectUserProfile({ me: null, identity: null });
  expect(profile).toMatchObject({
    hasTv: undefined,
    hasSmartHome: false,
    isRoiCustomer: false,
    isBasePackActive: false,
    fullName: '',
  });
});

test('the base pack is active only with the status ACTIVE', () => {
  const isActive = (status: string) =>
    selectUserProfile(
      respond({ portfolio: { products: [{ reference: 'TV_ORVO_SOVREL', status }] } }),
    ).isBasePackActive;
  expect(['PREACTIVE', 'RESTRICTED', 'ACTIVE'].map(isActive)).toEqual([false, false, true]);
});

test.each([
  [true, ['PREACTIVE'], false],
  [true, ['ACTIVE'], true],
  // They have ordered a higher pack.
  [true, ['ACTIVE', 'PREACTIVE'], true],
  // They have not paid a bill.
  [true, ['RESTRICTED'], true],
  [false, ['PREACTIVE'], true],
])(
  'with satellite TV (%s) and %j internet TV, the customer has the latter: %s',
  (tv, statuses, expected) => {
    const products = [
      // Cancelled, because the new TV replaces it.
      { reference: 'TV_ORVO_SOVREL', status: 'PENDING_CANCEL' },
      ...statuses.map((status) => ({ reference: 'ZELT_TV_ORVO_SOVREL', status })),
    ];
    const { hasZelt } = selectUserProfile(respond({ portfolio: { tv, zelt: true, products } }));
    expect(hasZelt).toBe(expected);
  },
);
