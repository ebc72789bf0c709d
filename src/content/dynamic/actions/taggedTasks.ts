import { KovaEnvironmentVariables } from 'config/settings';
import type { TaskType } from './dynamicAction';

type Task = { action?: TaskType; path?: string; buttonText?: string };

/**
 * The tasks that editors can add to a footer, by tag. Paths are relative to the operator's site.
 */
const taggedTasks = {
  'orvo.ux.user.journey.action.find_out_more.entry.paragraph': {
    action: 'TASK_OPEN_INTERNAL_WEBVIEW',
  },
  'orvo.ux.help.call.charges.entry.paragraph': {
    action: 'TASK_TERMS_CONDITIONS',
    buttonText: 'Call charges',
  },
  'orvo.ux.user.campaign.action.find_out_more.entry.paragraph': {
    action: 'TASK_OPEN_INTERNAL_WEBVIEW_FORCE_PUSHOUT',
  },
  'orvo.ux.user.campaign.action.go_to.entry.paragraph': { action: 'TASK_OPEN_BROWSER' },
  'orvo.ux.user.journey.action.go_to.entry.paragraph': { action: 'TASK_OPEN_BROWSER' },
  'orvo.ux.user.mobile.prospect.browse_plans.entry.paragraph': {
    action: 'TASK_OPEN_MODAL_WEBVIEW',
    path: 'shop/mobile/deals',
    buttonText: 'Get Orvo Mobile',
  },
  'orvo.ux.user.mobile.prospect.link_account.entry.paragraph': {
    action: 'TASK_OPEN_BROWSER',
    path: 'shop/mobile/link-orvo-id',
    buttonText: 'Already got Orvo Mobile?',
  },
  'orvo.ux.user.vip.reward.action.go_to.entry.paragraph': { action: 'TASK_OPEN_BROWSER' },
  'orvo.ux.user.vip.reward.action.find_out_more.entry.paragraph': {
    action: 'TASK_OPEN_INTERNAL_WEBVIEW',
  },
  'orvo.ux.user.vip.reward.action.terms_and_conditions.entry.paragraph': {
    action: 'TASK_TERMS_CONDITIONS',
    buttonText: 'View terms & conditions',
  },
  'orvo.ux.user.vip.reward.action.claim.entry.paragraph': {
    action: 'TASK_PERFORM_FUNCTION',
    buttonText: 'Accept terms & conditions',
  },
  'orvo.ux.user.broadband.prospect.find_out_more.entry.paragraph': {
    action: 'TASK_PERFORM_FUNCTION',
    buttonText: 'See available packages',
  },
  'orvo.ux.user.vip.reward.action.call_us.entry.paragraph': {
    action: 'TASK_PERFORM_FUNCTION',
    buttonText: 'Call Us',
  },
  'orvo.ux.user.hubs.entry.paragraph': {
    action: 'TASK_PERFORM_FUNCTION',
    buttonText: 'Take me home',
  },
  'orvo.ux.user.vip.reward.action.claim.got_it.paragraph': {
    action: 'TASK_PERFORM_FUNCTION',
    buttonText: 'Got it',
  },
  'orvo.ux.user.tv.prospect.get_orvo_tv.entry.paragraph': {
    action: 'TASK_PERFORM_FUNCTION',
    buttonText: 'Get Orvo TV',
  },
  'orvo.ux.help.permissions.access.entry.paragraph': {
    action: 'TASK_OPEN_INTERNAL_WEBVIEW',
    path: 'help/diagnostics/orvo-id/i-have-a-orvo-id-but-cant-access-all-my-services',
    buttonText: 'Find out more',
  },
  'orvo.ux.user.tv.article.hero.header.content.detail.find_out_more.entry.paragraph': {
    action: 'TASK_OPEN_INTERNAL_WEBVIEW',
    buttonText: 'Find out more',
  },
  'orvo.ux.user.customer_hub.tv.entry.paragraph': {
    action: 'TASK_OPEN_INTERNAL_WEBVIEW',
    path: 'hub/tv',
    buttonText: 'Manage TV Package',
  },
  'orvo.ux.user.account.alternate_entry.paragraph': {
    path: 'app/myaccount',
    buttonText: 'Go to My account',
  },
  'orvo.ux.user.vendra.buy.cinema.cta.paragraph': { buttonText: 'Start watching now' },
  'orvo.ux.user.error.sign_out.paragraph': {
    action: 'TASK_PERFORM_FUNCTION',
    buttonText: 'Sign Out',
  },
} satisfies Record<string, Task>;

export type Tag = keyof typeof taggedTasks;

const tasks: Partial<Record<string, Task>> = taggedTasks;

export const toSiteUrl = (path: string) =>
  `${KovaEnvironmentVariables.getValue('ORVO_URL_ORIGIN')}${path}`;

export const getActionForTaggedTask = (tag: string) => tasks[tag]?.action;

export const getButtonTextForTaggedTask = (tag: string) => tasks[tag]?.buttonText;

export function getValueForTaggedTask(tag: string) {
  const path = tasks[tag]?.path;
  return path && toSiteUrl(path);
}
