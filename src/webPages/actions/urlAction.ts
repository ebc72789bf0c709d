/** The kinds of action that editors can choose. */
export const ValidAppActions = {
  OPEN_IN_BROWSER: 'url_external',
  OPEN_IN_APP: 'url_internal',
  ARTICLE: 'article',
  JOURNEY: 'journey',
  REDIRECT: 'redirect',
} as const;
export type ValidAppActions = (typeof ValidAppActions)[keyof typeof ValidAppActions];

/** The content of the alert that is shown before a link opens in the browser. */
export type ExitDialog = {
  title?: string | null;
  message?: string | null;
  cancel_button_text?: string | null;
  /** Used instead of `cancel_button_text` in older content. */
  cancel_button?: string | null;
  ok_button_text?: string | null;
};

/** The action of a button or tile that the customer pressed. */
export type URLAction = {
  /** One of `ValidAppActions`. Any other type opens nothing. */
  type?: string;
  /** The id of the content, the button or the tile. */
  id: string;
  /** An address, a path of the site, a link to the app or, for a redirect, the name of a route. */
  url?: string;
  exitDialog?: ExitDialog | null;
  /** The title above a web page. */
  heading?: string;
  testID?: string;
  isCustomerActionWebView?: boolean;
};
