import { KovaEnvironmentVariables } from 'config/settings';
import { ScreenNames } from 'helpers/screens';
import { leaveForBrowser } from 'web/browser/leaveForBrowser';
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
 * Closes the article that confirms a claim. The reward is no longer below it, because
 * `useClaimReward` has removed it.
 */
const actionNavigateBack: Press = (_, { navigation }) => navigation.goBack();

const actionBroadbandProspect: Press = (_, { pushUserToBrowser, isBritish }) => {
  const start = isBritish ? 'get-dtv' : 'broadband-and-talk-provide&locale=en-ie&ec=true';
  pushUserToBrowser(toSiteUrl(`shop/choose?start=${start}`));
};

const actionTvProspect: Press = (_, { navigation }) =>
  navigation.navigate(ScreenNames.DYNAMIC_WEBVIEW, { actionURL: toSiteUrl('lumira'), title: 'TV' });

const actionPerformLogout: Press = (_, { logout }) => logout();

/** The press handlers of tasks that do not just open a link from the content. */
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
