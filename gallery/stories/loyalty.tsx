import { type VipReward, VipRewardType } from 'core/loyalty';
import { Asset } from 'expo-asset';
import { noop } from 'helpers/values';
import { HomeScreenVipRewardsCarousel } from 'hubs/loyalty/home/HomeScreenVipRewardsCarousel';
import { VIPTile } from 'hubs/loyalty/home/VipTile';
import { WelcomeGift } from 'hubs/loyalty/home/WelcomeGift';
import cinema from '../../stand-in/pictures/files/cinema.webp';
import stadium from '../../stand-in/pictures/files/stadium.webp';
import vip from '../../stand-in/pictures/files/vip.webp';

const fileOf = (file: number) => ({ url: Asset.fromModule(file).uri });

const copy = {
  key: 'zuviz3.vipTile',
  heading: 'Thank you, %%name%%',
  sub_heading: 'You’re a %%tier%% VIP',
  media: [{ key: 'zuviz3.vipStarIcon', asset: fileOf(vip) }],
  section: [{ key: 'zuviz3.vipTile.body1year', body_text: 'It’s good to have you with us' }],
  cta: [{ key: 'zuviz3.vipTile.seeRewards', text: 'See your rewards' }],
};

export const Tiers = () =>
  ['Silver', 'Gold', 'Platinum', 'Diamond'].map((name) => (
    <VIPTile
      key={name}
      copy={copy}
      vipInfo={{ name: 'Amara', tier: { name, code: null, description: null } }}
    />
  ));

export const Gift = () => (
  <WelcomeGift
    content={{
      id: 'FILM_TO_KEEP',
      heading: 'Your welcome gift',
      subheading: 'A film to keep, on us',
      description: 'Choose from this year’s favourites.',
    }}
  />
);

const reward = (heading: string, subHeading: string, picture: number): VipReward => ({
  heading,
  subHeading,
  image: fileOf(picture),
  journey: { url: '' },
  group: 'homescreen-rewards',
  type: VipRewardType.Orvo,
  analyticsSectionName: 'rewards',
  analyticsElement: heading,
  analyticsPosition: 1,
});

export const Rewards = () => (
  <HomeScreenVipRewardsCarousel
    tierName="Platinum"
    vipRewards={[
      reward('Two cinema tickets, on us', 'Every month, Sunday to Thursday', cinema),
      reward('Win seats at the cup final', 'Two on the halfway line', stadium),
    ]}
    onBrowseAllButtonPress={noop}
  />
);
