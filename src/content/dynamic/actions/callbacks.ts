import { KovaEnvironmentVariables } from 'config/settings';
import { ScreenNames } from 'helpers/screens';
import { leaveForBrowser } from 'webPages/browser/leaveForBrowser';
import type { DynamicAction } from './dynamicAction';
import { type Tag, toSiteUrl } from './taggedTasks';
import type { ActionTools } from './useActionTools';

export type Press = (action: DynamicAction, tools: ActionTools) => void;

const actionRedeemOrvoReward: Press = ({ data }, { claimReward }) =>
  claimReward(data.additionalData);

const actionCallOrvoVipHomeMove: Press = (_, { isBritish }) => {
  const setting = isBritish ? 'CUSTOMER_SERVICE_NUMBER_UK' : 'CUSTOMER_SERVICE_NUMBER_ROI';
  leaveForBrowser(`tel://${KovaEnvironmentVariables.getValue(setting)}`);
};

const actionNavigateToHomeScreen: Press = (_, { navigation }) =>
  navigation.navigate(ScreenNames.HOME_SCREEN, {}, { pop: true });

/**
 * Closes the article that confirms a claimed reward. `useClaimReward` has already removed the
 * reward from the back stack, so the customer does not return to it.
 */
const actionNavigateBack: Press = (_, { navigation }) => navigation.goBack();

const actionBroadbandProspect: Press = (_, { pushUserToBrowser, isBritish }) => {
  const start = isBritish ? 'get-dtv' : 'broadband-and-talk-provide&locale=en-ie&ec=true';
  pushUserToBrowser(toSiteUrl(`shop/choose?start=${start}`));
};

const actionTvProspect: Press = (_, { navigation }) =>
  navigation.navigate(ScreenNames.DYNAMIC_WEBVIEW, { actionURL: toSiteUrl('lumira'), title: 'TV' });

const actionPerformLogout: Press = (_, { logout }) => logout();

/**
 * Maps the tags of tasks to their press handlers. Tasks that just open a link from the content have
 * no entry.
 */
export const callbacks: Partial<Record<string, Press>> = {
  'orvo.ux.user.vip.reward.action.claim.entry.paragraph': actionRedeemOrvoReward,
  'orvo.ux.user.vip.reward.action.call_us.entry.paragraph': actionCallOrvoVipHomeMove,
  'orvo.ux.user.hubs.entry.paragraph': actionNavigateToHomeScreen,
  'orvo.ux.user.vip.reward.action.claim.got_it.paragraph': actionNavigateBack,
  'orvo.ux.user.broadband.prospect.find_out_more.entry.paragraph': actionBroadbandProspect,
  'orvo.ux.user.tv.prospect.get_orvo_tv.entry.paragraph': actionTvProspect,
  'orvo.ux.user.error.sign_out.paragraph': actionPerformLogout,
} satisfies Partial<Record<Tag, Press>>;

export const isClaim = ({ taggedTask }: DynamicAction) =>
  callbacks[taggedTask] === actionRedeemOrvoReward;
