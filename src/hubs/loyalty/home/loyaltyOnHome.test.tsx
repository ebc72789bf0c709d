import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CmsPageVariant } from 'content/page';
import { HOME_HUB_REWARD_GROUPS, useVipRewards } from 'core/loyalty';
import { ScreenNames } from 'helpers/screens';
import { Personalised } from 'testing/Personalised';
import { renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../../stand-in/createStandIn';
import { HomeScreenVipRewardsCarousel } from './HomeScreenVipRewardsCarousel';
import { useWelcomeGift } from './useWelcomeGift';
import { VipTile } from './VipTile';
import type { VipInfo } from './vipContentSelector';
import { WelcomeGift } from './WelcomeGift';

const trackPress = jest.fn();
const spies = { trackPress };
beforeEach(() => jest.clearAllMocks());

const settle = ({ queryClient }: ReturnType<typeof renderInApp>) =>
  waitFor(async () => {
    await act(() => new Promise((resolve) => setTimeout(resolve, 30)));
    expect(queryClient.isFetching()).toBe(0);
  });

describe('the VIP tile', () => {
  const member = (name: string, years: number): VipInfo => ({
    name: 'Amara',
    tier: { name, code: null, description: null },
    duration: { years, months: 0, days: 0 },
  });
  const showTile = (vipInfo: VipInfo, standIn = createStandIn()) =>
    renderInApp(
      <CmsPageVariant cmsPageKey="zuviz3.homePage">
        <VipTile vipInfo={vipInfo} />
      </CmsPageVariant>,
      { standIn, spies },
    );

  test.each([
    [member('Gold', 1), 'It’s good to have you with us', 'vip-tile-Gold'],
    [member('gold', 2), '2 years with us, and counting', 'vip-tile-Gold'],
    [{ name: 'Amara' }, 'It’s good to have you with us', 'vip-tile-Silver'],
  ])('greets %j', async (vipInfo, words, element) => {
    const { unhandledActions } = showTile(vipInfo);
    fireEvent.press(await screen.findByText(words));
    expect(screen.getByText('Thank you, Amara')).toBeOnTheScreen();
    expect(trackPress).toHaveBeenCalledWith('vip-tile', element, {}, 'button');
    expect(unhandledActions).toMatchObject([{ name: ScreenNames.VIP_SCREENS_NAVIGATOR }]);
  });

  test('is left out when one of its texts is missing', async () => {
    const standIn = createStandIn();
    standIn.content.withdraw('zuviz3.vipTile.seeRewards');
    await settle(showTile(member('Gold', 6), standIn));
    expect(screen.queryByTestId('vip-tile')).toBeNull();
  });
});

let refetch: () => void;
function Gift() {
  const gift = useWelcomeGift();
  refetch = gift.refetch;
  return <WelcomeGift content={gift.data} />;
}

describe('the welcome gift', () => {
  const showGift = (as: string, vip: string) =>
    renderInApp(
      <Personalised answers={{ vip }}>
        <Gift />
      </Personalised>,
      { as },
    );

  test('opens the VIP tab', async () => {
    const { unhandledActions } = showGift('amara', 'FILM_TO_KEEP');
    fireEvent.press(await screen.findByText('A film to keep, on us'));
    await waitFor(() => expect(JSON.stringify(unhandledActions)).toContain('vipScreens.navigator'));
  });

  test.each([
    ['the customer may not claim it', 'carys', 'FILM_TO_KEEP', ['vip_reward', 'actions']],
    ['it is missing from the content', 'amara', 'UNWRITTEN', ['vip_reward']],
    ['none was selected', 'amara', '', []],
  ])('is not shown when %s, even after a refresh', async (_, as, picked, content) => {
    const app = showGift(as, picked);
    await settle(app);
    act(refetch);
    await settle(app);

    expect(screen.queryByTestId('action-tile')).toBeNull();
    const asked = app.asked.filter((path) => path.includes('/content/'));
    expect([...new Set(asked.map((path) => path.split('/').pop()))]).toEqual(content);
  });
});

function Rewards() {
  const { data } = useVipRewards({ rewardGroups: HOME_HUB_REWARD_GROUPS });
  return <HomeScreenVipRewardsCarousel vipRewards={data} tierName="Gold" />;
}

test('a reward on Home is tracked as such, and opens in the app', async () => {
  const { unhandledActions } = renderInApp(<Rewards />, { spies });
  fireEvent.press(await screen.findByText('Win seats at the cup final'));

  expect(trackPress.mock.calls[0]?.slice(0, 2)).toEqual([
    'rewards-for-you-orvo-reward:p2',
    'homescreen-cup-final',
  ]);
  await waitFor(() => expect(JSON.stringify(unhandledActions)).toContain('/vip/rewards/cup-final'));
});
