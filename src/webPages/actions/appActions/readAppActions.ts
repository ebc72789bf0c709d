import { parseContent } from 'core/content/transformContent';
import { ScreenNames } from 'helpers/screens';
import { type ExitDialog, ValidAppActions } from '../urlAction';

const NO_VALID_ACTION_FOUND = 'NO_VALID_ACTION_FOUND';

/** What a call to action does, as set in the content service. */
export type AppAction = {
  id: string;
  title: string;
  type: ValidAppActions | typeof NO_VALID_ACTION_FOUND;
  url?: string;
  exitDialog?: ExitDialog;
};

/** Maps each kind of action to its details. May contain other fields too. */
type Open = Partial<Record<string, { url?: string; exit_dialog?: ExitDialog }>>;

type Entry = { orvo_id: string; title: string; action?: { open?: Open[] } };

const { OPEN_IN_APP, OPEN_IN_BROWSER, REDIRECT } = ValidAppActions;

const isKind = (key: string): key is ValidAppActions =>
  Object.values<string>(ValidAppActions).includes(key);

export function transformResponse(body: string): AppAction[] | null {
  const actions = parseContent<Entry>(body).data?.flatMap(({ attributes: entry }) =>
    entry ? { id: entry.orvo_id, title: entry.title, ...getAction(entry.action?.open?.[0]) } : [],
  );
  return actions ?? null;
}

function getAction(open: Open = {}): Omit<AppAction, 'id' | 'title'> {
  // An external link to the hub's set-up opens the app's own screens instead.
  if (open[OPEN_IN_BROWSER]?.url?.includes('/app/broadband/setup/hub')) {
    const url = ScreenNames.CORV_ONBOARDING_NAVIGATOR;
    return { type: REDIRECT, url, exitDialog: open[REDIRECT]?.exit_dialog };
  }

  const type = Object.keys(open).find(isKind);
  if (!type) return { type: NO_VALID_ACTION_FOUND };
  const { url, exit_dialog: exitDialog } = open[type] ?? {};
  return { type, exitDialog, ...((type === OPEN_IN_APP || type === OPEN_IN_BROWSER) && { url }) };
}
