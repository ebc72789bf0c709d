import { myProfile } from 'config/copy/account';
import { ScreenNames } from 'helpers/screens';
import type { InboxMessage } from 'platform/push/port';

/**
 * Encodes the id as a single path segment. The id comes from outside, and the page receives the
 * customer's cookies, so the id must not lead to another page.
 */
const toPagePath = (id?: string) =>
  id && id !== '.' && id !== '..' ? `/${encodeURIComponent(id)}` : undefined;

const messagesPage = (urlPath?: string) => ({
  name: ScreenNames.MY_ACCOUNT_WEB_VIEW_MODAL,
  params: {
    contentKey: 'myMessages',
    title: myProfile.myMessages.title,
    ...(urlPath && { urlPath }),
  },
});

/**
 * Returns the navigation state for a message. Back leads from the message to the list of messages,
 * from there to the account, and then to the tabs. `tabs` is the open route, if there is one.
 */
export function getMessageRoutes(
  message?: Pick<InboxMessage, 'extras'>,
  tabs: { name: string } = { name: ScreenNames.TAB_NAVIGATOR },
) {
  const path = toPagePath(message?.extras.communicationId);
  const routes = [
    { name: ScreenNames.ACCOUNT_MANAGEMENT_SCREEN },
    ...(message ? [messagesPage()] : []),
    ...(path ? [messagesPage(path)] : []),
  ];
  return {
    index: 1,
    routes: [
      tabs,
      {
        name: ScreenNames.ACCOUNT_MANAGEMENT_NAVIGATOR,
        state: { index: routes.length - 1, routes },
      },
    ],
  };
}
