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
