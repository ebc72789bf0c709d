import type { UserProfileQuery } from 'core/operations/userProfile.generated';
import { selectUserProfile } from './selectors';

const answer = (me: object) => ({ me, identity: null }) as UserProfileQuery;

test.each([
  [{ broadband: true }, true],
  [{ talk: true }, true],
  [{ talk: false }, false],
  [{}, false],
])('a portfolio of %j has broadband or talk: %s', (portfolio, expected) => {
  expect(selectUserProfile(answer({ portfolio })).hasBroadbandOrTalk).toBe(expected);
});

test('an empty answer leaves unknown what it does not say', () => {
  const profile = selectUserProfile({ me: null, identity: null });
  expect(profile).toMatchObject({
    hasTv: undefined,
    hasSmartHome: false,
    isRoiCustomer: false,
    isBasePackActive: false,
    fullName: '',
  });
});

test('the base pack counts once it is active', () => {
  const isActive = (status: string) =>
    selectUserProfile(
      answer({ portfolio: { products: [{ reference: 'TV_ORVO_SOVREL', status }] } }),
    ).isBasePackActive;
  expect([isActive('PREACTIVE'), isActive('ACTIVE')]).toEqual([false, true]);
});
