import { myProfile } from 'config/copy/account';
import { ScreenNames } from 'helpers/screens';
import type { InboxMessage } from 'platform/push/port';

/** The page gets the customer's cookies, so an id from outside must stay one segment of its path. */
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

/** The screens beneath a message and its own, so that the way back leads over list and account. */
export function getWayToMessage(message?: Pick<InboxMessage, 'extras'>) {
  const path = toPagePath(message?.extras.communicationId);
  const routes = [
    { name: ScreenNames.ACCOUNT_MANAGEMENT_SCREEN },
    ...(message ? [messagesPage()] : []),
    ...(path ? [messagesPage(path)] : []),
  ];
  return {
    index: 1,
    routes: [
      { name: ScreenNames.TAB_NAVIGATOR },
      {
        name: ScreenNames.ACCOUNT_MANAGEMENT_NAVIGATOR,
        state: { index: routes.length - 1, routes },
      },
    ],
  };
}
