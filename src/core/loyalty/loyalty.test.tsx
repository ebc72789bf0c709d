import { waitFor } from '@testing-library/react-native';
import type { VipStatusQuery } from 'core/operations/vipStatus.generated';
import { renderInApp } from 'testing/renderInApp';
import * as loyalty from './index';

const describeStatus = (status: VipStatusQuery) => {
  const record = loyalty.vipPartiesSelector(status).first?.customerLoyalty;
  const { name } = loyalty.vipTierSelector(status);
  return {
    tier: loyalty.isVipTierName(name) ? name : undefined,
    years: loyalty.vipPartySelector(status)?.duration?.years,
    hasJoined: loyalty.vipRegisteredStatusSelector(status).status,
    mayJoin: record?.isEligible,
    mayClaim: record?.isRedeemEligible,
  };
};

function Loyalty({ draw }: { draw: jest.Mock }) {
  const rewards = loyalty.useVipRewards({ rewardGroups: loyalty.HOME_HUB_REWARD_GROUPS });
  draw(loyalty.useTrackedVIPStatus(describeStatus).data, rewards.data?.length);
  return null;
}

test.each([
  ['amara', { tier: 'Gold', years: 6, hasJoined: true, mayJoin: true, mayClaim: true }, 4],
  ['niamh', { years: 9, hasJoined: false, mayJoin: true, mayClaim: false }, 0],
  ['carys', { years: 0, hasJoined: false, mayJoin: false, mayClaim: false }, 0],
  ['jamie', {}, 0],
])('returns the loyalty status and the Home rewards of %s', async (as, status, rewardCount) => {
  const draw = jest.fn();
  renderInApp(<Loyalty draw={draw} />, { as });
  await waitFor(() => expect(draw).toHaveBeenLastCalledWith(status, rewardCount));
});
