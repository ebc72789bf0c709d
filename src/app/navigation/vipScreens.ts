import { loadScreen, type Route } from 'design/navigation';
import { getDeepLinkUrls, usesVipDeepLinks } from 'webPages/links/deepLinkUrls';

const loadJoining = () => import('hubs/loyalty/navigation/joinScreens');
export const JoinVIP = loadScreen(loadJoining, 'JoinVIP');
export const VIPTermsAndConditionsModal = loadScreen(loadJoining, 'VIPTermsAndConditionsModal');
export const VIPWelcomeModal = loadScreen(loadJoining, 'VIPWelcomeModal');
export const VipSuccessNavigator = loadScreen(loadJoining, 'VipSuccessNavigator');

const loadRewards = () => import('hubs/loyalty/rewardLinks/screens');
const DynamicVIPRewardScreen = loadScreen(loadRewards, 'DynamicVIPRewardScreen');
const VipDeepLinkScreen = loadScreen(loadRewards, 'VipDeepLinkScreen');

/** Returns the route for links to a reward, in a hub's stack or above the tabs. */
export const getRewardRoute = (place: 'regularScreen' | 'rootScreen'): Route => ({
  name: getDeepLinkUrls()['app/vip'][place],
  component: usesVipDeepLinks() ? VipDeepLinkScreen : DynamicVIPRewardScreen,
});
